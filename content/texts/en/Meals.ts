<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="Add food">
            <translation>Add food</translation>
        </message>
        <message id="Added to Favorites">
            <translation>Added to Favorites</translation>
        </message>
        <message id="Barcode">
            <translation>Barcode</translation>
        </message>
        <message id="common_action_update">
            <translation>Rename</translation>
        </message>
        <message id="Delete">
            <translation>Delete</translation>
        </message>
        <message id="Describe meal">
            <translation>Describe meal</translation>
        </message>
        <message id="Deselect">
            <translation>Deselect</translation>
        </message>
        <message id="Detailed nutritional information">
            <translation>Nutrition</translation>
        </message>
        <message id="Discard">
            <translation>Discard</translation>
        </message>
        <message id="Discard food?">
            <translation>Discard food?</translation>
        </message>
        <message id="discard.changes">
            <translation>Discard changes?</translation>
        </message>
        <message id="discard.changes.text">
            <translation>The amount stays as it was.</translation>
        </message>
        <message id="discard.description">
            <translation>Discard description?</translation>
        </message>
        <message id="discard.description.text">
            <translation>What you wrote will be lost.</translation>
        </message>
        <message id="discard.foods" numerus="yes">
            <translation>
                <numerusform>The food you picked will be lost.</numerusform>
                <numerusform>The %n foods you picked will be lost.</numerusform>
            </translation>
        </message>
        <message id="details_add_food">
            <translation>Add food</translation>
        </message>
        <message id="details_add_meal">
            <translation>Add food</translation>
        </message>
        <message id="Edit food">
            <translation>Edit food</translation>
        </message>
        <message id="favorite_meal_edit_title_placeholder">
            <translation>Name of the meal</translation>
        </message>
        <message id="favorite_meal_popup_button_add">
            <translation>Add to favorites</translation>
        </message>
        <message id="favorite_meal_popup_subtitle">
            <translation>New favorite meal</translation>
        </message>
        <message id="favorite_remove">
            <translation>Remove from favorites</translation>
        </message>
        <message id="Favorites">
            <translation>Favorites</translation>
        </message>
        <message id="food_load_failed">
            <translation>This food couldn’t be loaded.</translation>
        </message>
        <message id="Log to journal">
            <translation>Add to journal</translation>
        </message>
        <message id="Mark foods as favorite to find them here">
            <translation>Mark foods as favorites to find them here</translation>
        </message>
        <message id="meal_action_change_meal_type">
            <translation>Move to another meal</translation>
        </message>
        <message id="meal_action_more">
            <translation>More options for %1</translation>
        </message>
        <message id="meal_options">
            <translation>More options</translation>
        </message>
        <message id="meal_action_remove">
            <translation>Remove</translation>
        </message>
        <message id="meal_action_set_quantity">
            <translation>Set quantity</translation>
        </message>
        <message id="meal_addFood">
            <translation>Add food</translation>
        </message>
        <message id="meal_favorite_saved">
            <translation>Saved as favorite</translation>
        </message>
        <message id="meal_recap_empty">
            <translation>Nothing in this meal yet. Use + to add a food.</translation>
        </message>
        <message id="meal_section_ingredients">
            <translation>Ingredients</translation>
        </message>
        <message id="meal_section_foods">
            <translation>Foods</translation>
        </message>
        <message id="No favorites yet">
            <translation>No favorites yet</translation>
        </message>
        <message id="No nutrition data">
            <translation>There is no nutrition data for this food.</translation>
        </message>
        <message id="No recent foods yet">
            <translation>No recent foods yet</translation>
        </message>
        <message id="quantity_confirm">
            <translation>Confirm the quantity</translation>
        </message>
        <message id="quantity_decimal">
            <translation>Decimal point</translation>
        </message>
        <message id="quantity_delete">
            <translation>Delete the last character</translation>
        </message>
        <message id="quantity_doubt">
            <translation>That’s %1. Confirm again if it’s right.</translation>
        </message>
        <message id="quantity_impossible">
            <translation>That’s %1: nobody can eat that much.</translation>
        </message>
        <message id="quantity_fraction">
            <translation>Fraction bar</translation>
        </message>
        <message id="quantity_less">
            <translation>Less</translation>
        </message>
        <message id="quantity_more">
            <translation>More</translation>
        </message>
        <message id="quantity_servings">
            <translation>Servings</translation>
        </message>
        <message id="quantity_title">
            <translation>Quantity</translation>
        </message>
        <message id="review_empty">
            <translation>Nothing to review yet. Use + to add a food.</translation>
        </message>
        <message id="Save as favorite">
            <translation>Save as favorite</translation>
        </message>
        <message id="Save changes">
            <translation>Save changes</translation>
        </message>
        <message id="Scan meal">
            <translation>Scan meal</translation>
        </message>
        <message id="Search">
            <translation>Search</translation>
        </message>
        <message id="Search food">
            <translation>Search food</translation>
        </message>
        <message id="Search food &amp; beverage">
            <translation>Search food &amp; beverage</translation>
        </message>
        <message id="Search results">
            <translation>Search results</translation>
        </message>
        <message id="search_failed_message">
            <translation>What you typed is still there. Please check your connection and try again.</translation>
        </message>
        <message id="search_failed_title">
            <translation>Search is not available right now</translation>
        </message>
        <message id="search_no_results_message">
            <translation>Try another word, or a simpler one.</translation>
        </message>
        <message id="search_no_results_title">
            <translation>Nothing found</translation>
        </message>
        <message id="search_recently_added_header">
            <translation>Recently added</translation>
        </message>
        <message id="Select">
            <translation>Select</translation>
        </message>
        <message id="Serving">
            <translation>Serving</translation>
        </message>
        <message id="Type an ingredient or a dish">
            <translation>Type an ingredient or a dish</translation>
        </message>
        <message id="Your food">
            <translation>Your food</translation>
        </message>
        <message id="What do you eat?">
            <translation>What did you eat?</translation>
        </message>
        <message id="Continue">
            <translation>Continue</translation>
        </message>
        <message id="ex. Roasted chicken, 1 avocado, 100g of sweet potato, half of a banana">
            <translation>e.g. roast chicken, 1 avocado, 100 g of sweet potato, half a banana</translation>
        </message>
        <message id="Analyzing the meal">
            <translation>Analyzing the meal</translation>
        </message>
        <message id="Retry">
            <translation>Retry</translation>
        </message>
        <message id="analysisError.notFood.title">
            <translation>No food in this photo</translation>
        </message>
        <message id="analysisError.notFood.subtitle">
            <translation>Nothing in it looks like food. Take another one, or say what you had.</translation>
        </message>
        <message id="analysisError.retakePhoto">
            <translation>Take another photo</translation>
        </message>
        <message id="analysisError.hardToGuess.title">
            <translation>This photo is hard to read</translation>
        </message>
        <message id="analysisError.hardToGuess.subtitle">
            <translation>Try again from above, a little closer and with more light.</translation>
        </message>
        <message id="analysisError.noFoodInText.title">
            <translation>No food found in your text</translation>
        </message>
        <message id="analysisError.noFoodInText.subtitle">
            <translation>Name what you had, as in “2 eggs and toast”.</translation>
        </message>
        <message id="analysisError.rewriteDescription">
            <translation>Change the text</translation>
        </message>
        <message id="analysisError.failed.title">
            <translation>No answer this time</translation>
        </message>
        <message id="analysisError.failed.subtitle">
            <translation>Nothing is lost. Try once more in a moment.</translation>
        </message>
        <message id="meal">
            <translation>Meal</translation>
        </message>
        <message id="barcode">
            <translation>Barcode</translation>
        </message>
        <message id="Capture a photo of your ingredients or a meal">
            <translation>Capture a photo of your ingredients or a meal</translation>
        </message>
        <message id="Scan a barcode or a label">
            <translation>Scan a barcode or a label</translation>
        </message>
        <message id="Camera access needed">
            <translation>Camera access needed</translation>
        </message>
        <message id="Allow camera access to take photos and scan barcodes">
            <translation>The camera can’t be opened. Perhaps another program is using it.</translation>
        </message>
        <message id="camera_missing_title">
            <translation>No camera found</translation>
        </message>
        <message id="camera_missing_photo">
            <translation>Choose a picture of your meal, or drop one here.</translation>
        </message>
        <message id="camera_missing_barcode">
            <translation>Choose a picture that shows the barcode, or drop one here.</translation>
        </message>
        <message id="camera_choose_picture">
            <translation>Choose a picture</translation>
        </message>
        <message id="camera_take_photo">
            <translation>Take a photo</translation>
        </message>
        <message id="camera_light">
            <translation>Light</translation>
        </message>
        <message id="pictures_filter">
            <translation>Pictures</translation>
        </message>
        <message id="picture_unreadable">
            <translation>This picture can’t be opened. Save it as JPEG or try another one.</translation>
        </message>
        <message id="photo_service_title">
            <translation>Photos aren’t set up yet</translation>
        </message>
        <message id="photo_service_message">
            <translation>Recognizing meals in photos needs an online service, and none is set up. No photo is sent. Describe your meal in a few words instead.</translation>
        </message>
        <message id="barcode_nomatches_title">
            <translation>This product isn’t known yet</translation>
        </message>
        <message id="barcode_nomatches_subtitle">
            <translation>The barcode was read, but it isn’t in our list.</translation>
        </message>
        <message id="barcode_nomatches_take_photo">
            <translation>Take a photo instead</translation>
        </message>
        <message id="barcode_nomatches_close">
            <translation>Scan another one</translation>
        </message>
        <message id="barcode_failed_title">
            <translation>Search is not available right now</translation>
        </message>
        <message id="barcode_failed_subtitle">
            <translation>The barcode was read, but the product couldn’t be looked up.</translation>
        </message>
        <message id="barcode_picture_nothing">
            <translation>No barcode found in this picture. Try a sharper one, taken from the front.</translation>
        </message>
        <message id="common_action_settings">
            <translation>Settings</translation>
        </message>
        <message id="favorite_meal_popup_title">
            <translation>Keep this meal?</translation>
        </message>
        <message id="favorite_meal_popup_description">
            <translation>Save it as a favorite, and next time you add all of it at once.</translation>
        </message>
        <message id="barcode.scan.error.title">
            <translation>Scanning isn’t possible</translation>
        </message>
        <message id="barcode.scan.error.device">
            <translation>No camera was found.</translation>
        </message>
        <message id="barcode.scan.error.settings">
            <translation>The camera can’t be opened. Choose another one in the settings.</translation>
        </message>
    </context>
</TS>
