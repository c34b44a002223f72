<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="portion.anchovy" numerus="yes">
            <translation>
                <numerusform>anchovy</numerusform>
                <numerusform>anchovies</numerusform>
            </translation>
        </message>
        <message id="portion.apricot" numerus="yes">
            <translation>
                <numerusform>apricot</numerusform>
                <numerusform>apricots</numerusform>
            </translation>
        </message>
        <message id="portion.bag" numerus="yes">
            <translation>
                <numerusform>bag</numerusform>
                <numerusform>bags</numerusform>
            </translation>
        </message>
        <message id="portion.bagel" numerus="yes">
            <translation>
                <numerusform>bagel</numerusform>
                <numerusform>bagels</numerusform>
            </translation>
        </message>
        <message id="portion.bar" numerus="yes">
            <translation>
                <numerusform>bar</numerusform>
                <numerusform>bars</numerusform>
            </translation>
        </message>
        <message id="portion.beet" numerus="yes">
            <translation>
                <numerusform>beet</numerusform>
                <numerusform>beets</numerusform>
            </translation>
        </message>
        <message id="portion.berry" numerus="yes">
            <translation>
                <numerusform>berry</numerusform>
                <numerusform>berries</numerusform>
            </translation>
        </message>
        <message id="portion.biscuit" numerus="yes">
            <translation>
                <numerusform>biscuit</numerusform>
                <numerusform>biscuits</numerusform>
            </translation>
        </message>
        <message id="portion.bottle" numerus="yes">
            <translation>
                <numerusform>bottle</numerusform>
                <numerusform>bottles</numerusform>
            </translation>
        </message>
        <message id="portion.bowl" numerus="yes">
            <translation>
                <numerusform>bowl</numerusform>
                <numerusform>bowls</numerusform>
            </translation>
        </message>
        <message id="portion.box" numerus="yes">
            <translation>
                <numerusform>box</numerusform>
                <numerusform>boxes</numerusform>
            </translation>
        </message>
        <message id="portion.breadstick" numerus="yes">
            <translation>
                <numerusform>breadstick</numerusform>
                <numerusform>breadsticks</numerusform>
            </translation>
        </message>
        <message id="portion.breast" numerus="yes">
            <translation>
                <numerusform>breast</numerusform>
                <numerusform>breasts</numerusform>
            </translation>
        </message>
        <message id="portion.brownie" numerus="yes">
            <translation>
                <numerusform>brownie</numerusform>
                <numerusform>brownies</numerusform>
            </translation>
        </message>
        <message id="portion.bulb" numerus="yes">
            <translation>
                <numerusform>bulb</numerusform>
                <numerusform>bulbs</numerusform>
            </translation>
        </message>
        <message id="portion.bun" numerus="yes">
            <translation>
                <numerusform>bun</numerusform>
                <numerusform>buns</numerusform>
            </translation>
        </message>
        <message id="portion.burger" numerus="yes">
            <translation>
                <numerusform>burger</numerusform>
                <numerusform>burgers</numerusform>
            </translation>
        </message>
        <message id="portion.burrito" numerus="yes">
            <translation>
                <numerusform>burrito</numerusform>
                <numerusform>burritos</numerusform>
            </translation>
        </message>
        <message id="portion.butter stick" numerus="yes">
            <translation>
                <numerusform>stick</numerusform>
                <numerusform>sticks</numerusform>
            </translation>
        </message>
        <message id="portion.cake" numerus="yes">
            <translation>
                <numerusform>cake</numerusform>
                <numerusform>cakes</numerusform>
            </translation>
        </message>
        <message id="portion.can" numerus="yes">
            <translation>
                <numerusform>can</numerusform>
                <numerusform>cans</numerusform>
            </translation>
        </message>
        <message id="portion.carrot" numerus="yes">
            <translation>
                <numerusform>carrot</numerusform>
                <numerusform>carrots</numerusform>
            </translation>
        </message>
        <message id="portion.cherry" numerus="yes">
            <translation>
                <numerusform>cherry</numerusform>
                <numerusform>cherries</numerusform>
            </translation>
        </message>
        <message id="portion.chip" numerus="yes">
            <translation>
                <numerusform>chip</numerusform>
                <numerusform>chips</numerusform>
            </translation>
        </message>
        <message id="portion.chocolate bar" numerus="yes">
            <translation>
                <numerusform>bar</numerusform>
                <numerusform>bars</numerusform>
            </translation>
        </message>
        <message id="portion.chop" numerus="yes">
            <translation>
                <numerusform>chop</numerusform>
                <numerusform>chops</numerusform>
            </translation>
        </message>
        <message id="portion.clove" numerus="yes">
            <translation>
                <numerusform>clove</numerusform>
                <numerusform>cloves</numerusform>
            </translation>
        </message>
        <message id="portion.container" numerus="yes">
            <translation>
                <numerusform>container</numerusform>
                <numerusform>containers</numerusform>
            </translation>
        </message>
        <message id="portion.cookie" numerus="yes">
            <translation>
                <numerusform>cookie</numerusform>
                <numerusform>cookies</numerusform>
            </translation>
        </message>
        <message id="portion.crab" numerus="yes">
            <translation>
                <numerusform>crab</numerusform>
                <numerusform>crabs</numerusform>
            </translation>
        </message>
        <message id="portion.crab leg" numerus="yes">
            <translation>
                <numerusform>leg</numerusform>
                <numerusform>legs</numerusform>
            </translation>
        </message>
        <message id="portion.cracker" numerus="yes">
            <translation>
                <numerusform>cracker</numerusform>
                <numerusform>crackers</numerusform>
            </translation>
        </message>
        <message id="portion.crayfish" numerus="yes">
            <translation>
                <numerusform>crayfish</numerusform>
                <numerusform>crayfish</numerusform>
            </translation>
        </message>
        <message id="portion.croissant" numerus="yes">
            <translation>
                <numerusform>croissant</numerusform>
                <numerusform>croissants</numerusform>
            </translation>
        </message>
        <message id="portion.cube" numerus="yes">
            <translation>
                <numerusform>cube</numerusform>
                <numerusform>cubes</numerusform>
            </translation>
        </message>
        <message id="portion.cucumber" numerus="yes">
            <translation>
                <numerusform>cucumber</numerusform>
                <numerusform>cucumbers</numerusform>
            </translation>
        </message>
        <message id="portion.cup" numerus="yes">
            <translation>
                <numerusform>cup</numerusform>
                <numerusform>cups</numerusform>
            </translation>
        </message>
        <message id="portion.date" numerus="yes">
            <translation>
                <numerusform>date</numerusform>
                <numerusform>dates</numerusform>
            </translation>
        </message>
        <message id="portion.doughnut" numerus="yes">
            <translation>
                <numerusform>doughnut</numerusform>
                <numerusform>doughnuts</numerusform>
            </translation>
        </message>
        <message id="portion.drumstick" numerus="yes">
            <translation>
                <numerusform>drumstick</numerusform>
                <numerusform>drumsticks</numerusform>
            </translation>
        </message>
        <message id="portion.ear" numerus="yes">
            <translation>
                <numerusform>ear</numerusform>
                <numerusform>ears</numerusform>
            </translation>
        </message>
        <message id="portion.egg" numerus="yes">
            <translation>
                <numerusform>egg</numerusform>
                <numerusform>eggs</numerusform>
            </translation>
        </message>
        <message id="portion.enchilada" numerus="yes">
            <translation>
                <numerusform>enchilada</numerusform>
                <numerusform>enchiladas</numerusform>
            </translation>
        </message>
        <message id="portion.extra large" numerus="yes">
            <translation>
                <numerusform>extra large</numerusform>
                <numerusform>extra large</numerusform>
            </translation>
        </message>
        <message id="portion.extra small" numerus="yes">
            <translation>
                <numerusform>extra small</numerusform>
                <numerusform>extra small</numerusform>
            </translation>
        </message>
        <message id="portion.fig" numerus="yes">
            <translation>
                <numerusform>fig</numerusform>
                <numerusform>figs</numerusform>
            </translation>
        </message>
        <message id="portion.fillet" numerus="yes">
            <translation>
                <numerusform>fillet</numerusform>
                <numerusform>fillets</numerusform>
            </translation>
        </message>
        <message id="portion.filled roll" numerus="yes">
            <translation>
                <numerusform>roll</numerusform>
                <numerusform>rolls</numerusform>
            </translation>
        </message>
        <message id="portion.finger" numerus="yes">
            <translation>
                <numerusform>finger</numerusform>
                <numerusform>fingers</numerusform>
            </translation>
        </message>
        <message id="portion.floweret" numerus="yes">
            <translation>
                <numerusform>floret</numerusform>
                <numerusform>florets</numerusform>
            </translation>
        </message>
        <message id="portion.glass" numerus="yes">
            <translation>
                <numerusform>glass</numerusform>
                <numerusform>glasses</numerusform>
            </translation>
        </message>
        <message id="portion.grape" numerus="yes">
            <translation>
                <numerusform>grape</numerusform>
                <numerusform>grapes</numerusform>
            </translation>
        </message>
        <message id="portion.half" numerus="yes">
            <translation>
                <numerusform>half</numerusform>
                <numerusform>halves</numerusform>
            </translation>
        </message>
        <message id="portion.head" numerus="yes">
            <translation>
                <numerusform>head</numerusform>
                <numerusform>heads</numerusform>
            </translation>
        </message>
        <message id="portion.jar" numerus="yes">
            <translation>
                <numerusform>jar</numerusform>
                <numerusform>jars</numerusform>
            </translation>
        </message>
        <message id="portion.jumbo" numerus="yes">
            <translation>
                <numerusform>jumbo</numerusform>
                <numerusform>jumbo</numerusform>
            </translation>
        </message>
        <message id="portion.large" numerus="yes">
            <translation>
                <numerusform>large</numerusform>
                <numerusform>large</numerusform>
            </translation>
        </message>
        <message id="portion.large serving" numerus="yes">
            <translation>
                <numerusform>large serving</numerusform>
                <numerusform>large servings</numerusform>
            </translation>
        </message>
        <message id="portion.large slice" numerus="yes">
            <translation>
                <numerusform>large slice</numerusform>
                <numerusform>large slices</numerusform>
            </translation>
        </message>
        <message id="portion.leaf" numerus="yes">
            <translation>
                <numerusform>leaf</numerusform>
                <numerusform>leaves</numerusform>
            </translation>
        </message>
        <message id="portion.leek" numerus="yes">
            <translation>
                <numerusform>leek</numerusform>
                <numerusform>leeks</numerusform>
            </translation>
        </message>
        <message id="portion.leg" numerus="yes">
            <translation>
                <numerusform>leg</numerusform>
                <numerusform>legs</numerusform>
            </translation>
        </message>
        <message id="portion.lobster" numerus="yes">
            <translation>
                <numerusform>lobster</numerusform>
                <numerusform>lobsters</numerusform>
            </translation>
        </message>
        <message id="portion.meatball" numerus="yes">
            <translation>
                <numerusform>meatball</numerusform>
                <numerusform>meatballs</numerusform>
            </translation>
        </message>
        <message id="portion.medium" numerus="yes">
            <translation>
                <numerusform>medium</numerusform>
                <numerusform>medium</numerusform>
            </translation>
        </message>
        <message id="portion.mini" numerus="yes">
            <translation>
                <numerusform>mini</numerusform>
                <numerusform>mini</numerusform>
            </translation>
        </message>
        <message id="portion.muffin" numerus="yes">
            <translation>
                <numerusform>muffin</numerusform>
                <numerusform>muffins</numerusform>
            </translation>
        </message>
        <message id="portion.mushroom" numerus="yes">
            <translation>
                <numerusform>mushroom</numerusform>
                <numerusform>mushrooms</numerusform>
            </translation>
        </message>
        <message id="portion.nut" numerus="yes">
            <translation>
                <numerusform>nut</numerusform>
                <numerusform>nuts</numerusform>
            </translation>
        </message>
        <message id="portion.olive" numerus="yes">
            <translation>
                <numerusform>olive</numerusform>
                <numerusform>olives</numerusform>
            </translation>
        </message>
        <message id="portion.onion" numerus="yes">
            <translation>
                <numerusform>onion</numerusform>
                <numerusform>onions</numerusform>
            </translation>
        </message>
        <message id="portion.oyster" numerus="yes">
            <translation>
                <numerusform>oyster</numerusform>
                <numerusform>oysters</numerusform>
            </translation>
        </message>
        <message id="portion.package" numerus="yes">
            <translation>
                <numerusform>package</numerusform>
                <numerusform>packages</numerusform>
            </translation>
        </message>
        <message id="portion.packet" numerus="yes">
            <translation>
                <numerusform>packet</numerusform>
                <numerusform>packets</numerusform>
            </translation>
        </message>
        <message id="portion.pancake" numerus="yes">
            <translation>
                <numerusform>pancake</numerusform>
                <numerusform>pancakes</numerusform>
            </translation>
        </message>
        <message id="portion.pastry" numerus="yes">
            <translation>
                <numerusform>pastry</numerusform>
                <numerusform>pastries</numerusform>
            </translation>
        </message>
        <message id="portion.pat" numerus="yes">
            <translation>
                <numerusform>pat</numerusform>
                <numerusform>pats</numerusform>
            </translation>
        </message>
        <message id="portion.patty" numerus="yes">
            <translation>
                <numerusform>patty</numerusform>
                <numerusform>patties</numerusform>
            </translation>
        </message>
        <message id="portion.pepper" numerus="yes">
            <translation>
                <numerusform>pepper</numerusform>
                <numerusform>peppers</numerusform>
            </translation>
        </message>
        <message id="portion.pie" numerus="yes">
            <translation>
                <numerusform>pie</numerusform>
                <numerusform>pies</numerusform>
            </translation>
        </message>
        <message id="portion.piece" numerus="yes">
            <translation>
                <numerusform>piece</numerusform>
                <numerusform>pieces</numerusform>
            </translation>
        </message>
        <message id="portion.pizza" numerus="yes">
            <translation>
                <numerusform>pizza</numerusform>
                <numerusform>pizzas</numerusform>
            </translation>
        </message>
        <message id="portion.plate" numerus="yes">
            <translation>
                <numerusform>plate</numerusform>
                <numerusform>plates</numerusform>
            </translation>
        </message>
        <message id="portion.plum" numerus="yes">
            <translation>
                <numerusform>plum</numerusform>
                <numerusform>plums</numerusform>
            </translation>
        </message>
        <message id="portion.pod" numerus="yes">
            <translation>
                <numerusform>pod</numerusform>
                <numerusform>pods</numerusform>
            </translation>
        </message>
        <message id="portion.portion" numerus="yes">
            <translation>
                <numerusform>serving</numerusform>
                <numerusform>servings</numerusform>
            </translation>
        </message>
        <message id="portion.potato" numerus="yes">
            <translation>
                <numerusform>potato</numerusform>
                <numerusform>potatoes</numerusform>
            </translation>
        </message>
        <message id="portion.pouch" numerus="yes">
            <translation>
                <numerusform>pouch</numerusform>
                <numerusform>pouches</numerusform>
            </translation>
        </message>
        <message id="portion.pretzel" numerus="yes">
            <translation>
                <numerusform>pretzel</numerusform>
                <numerusform>pretzels</numerusform>
            </translation>
        </message>
        <message id="portion.prune" numerus="yes">
            <translation>
                <numerusform>prune</numerusform>
                <numerusform>prunes</numerusform>
            </translation>
        </message>
        <message id="portion.quesadilla" numerus="yes">
            <translation>
                <numerusform>quesadilla</numerusform>
                <numerusform>quesadillas</numerusform>
            </translation>
        </message>
        <message id="portion.radish" numerus="yes">
            <translation>
                <numerusform>radish</numerusform>
                <numerusform>radishes</numerusform>
            </translation>
        </message>
        <message id="portion.rib" numerus="yes">
            <translation>
                <numerusform>rib</numerusform>
                <numerusform>ribs</numerusform>
            </translation>
        </message>
        <message id="portion.roll" numerus="yes">
            <translation>
                <numerusform>roll</numerusform>
                <numerusform>rolls</numerusform>
            </translation>
        </message>
        <message id="portion.root" numerus="yes">
            <translation>
                <numerusform>root</numerusform>
                <numerusform>roots</numerusform>
            </translation>
        </message>
        <message id="portion.sandwich" numerus="yes">
            <translation>
                <numerusform>sandwich</numerusform>
                <numerusform>sandwiches</numerusform>
            </translation>
        </message>
        <message id="portion.sardine" numerus="yes">
            <translation>
                <numerusform>sardine</numerusform>
                <numerusform>sardines</numerusform>
            </translation>
        </message>
        <message id="portion.sausage" numerus="yes">
            <translation>
                <numerusform>sausage</numerusform>
                <numerusform>sausages</numerusform>
            </translation>
        </message>
        <message id="portion.scoop" numerus="yes">
            <translation>
                <numerusform>scoop</numerusform>
                <numerusform>scoops</numerusform>
            </translation>
        </message>
        <message id="portion.serving" numerus="yes">
            <translation>
                <numerusform>serving</numerusform>
                <numerusform>servings</numerusform>
            </translation>
        </message>
        <message id="portion.shot" numerus="yes">
            <translation>
                <numerusform>shot</numerusform>
                <numerusform>shots</numerusform>
            </translation>
        </message>
        <message id="portion.shrimp" numerus="yes">
            <translation>
                <numerusform>shrimp</numerusform>
                <numerusform>shrimp</numerusform>
            </translation>
        </message>
        <message id="portion.slice" numerus="yes">
            <translation>
                <numerusform>slice</numerusform>
                <numerusform>slices</numerusform>
            </translation>
        </message>
        <message id="portion.small" numerus="yes">
            <translation>
                <numerusform>small</numerusform>
                <numerusform>small</numerusform>
            </translation>
        </message>
        <message id="portion.small serving" numerus="yes">
            <translation>
                <numerusform>small serving</numerusform>
                <numerusform>small servings</numerusform>
            </translation>
        </message>
        <message id="portion.small slice" numerus="yes">
            <translation>
                <numerusform>small slice</numerusform>
                <numerusform>small slices</numerusform>
            </translation>
        </message>
        <message id="portion.spear" numerus="yes">
            <translation>
                <numerusform>spear</numerusform>
                <numerusform>spears</numerusform>
            </translation>
        </message>
        <message id="portion.sprig" numerus="yes">
            <translation>
                <numerusform>sprig</numerusform>
                <numerusform>sprigs</numerusform>
            </translation>
        </message>
        <message id="portion.stalk" numerus="yes">
            <translation>
                <numerusform>stalk</numerusform>
                <numerusform>stalks</numerusform>
            </translation>
        </message>
        <message id="portion.steak" numerus="yes">
            <translation>
                <numerusform>steak</numerusform>
                <numerusform>steaks</numerusform>
            </translation>
        </message>
        <message id="portion.stick" numerus="yes">
            <translation>
                <numerusform>stick</numerusform>
                <numerusform>sticks</numerusform>
            </translation>
        </message>
        <message id="portion.strip" numerus="yes">
            <translation>
                <numerusform>strip</numerusform>
                <numerusform>strips</numerusform>
            </translation>
        </message>
        <message id="portion.sundae" numerus="yes">
            <translation>
                <numerusform>sundae</numerusform>
                <numerusform>sundaes</numerusform>
            </translation>
        </message>
        <message id="portion.taco" numerus="yes">
            <translation>
                <numerusform>taco</numerusform>
                <numerusform>tacos</numerusform>
            </translation>
        </message>
        <message id="portion.tamale" numerus="yes">
            <translation>
                <numerusform>tamale</numerusform>
                <numerusform>tamales</numerusform>
            </translation>
        </message>
        <message id="portion.tart" numerus="yes">
            <translation>
                <numerusform>tart</numerusform>
                <numerusform>tarts</numerusform>
            </translation>
        </message>
        <message id="portion.tbsp" numerus="yes">
            <translation>
                <numerusform>tbsp</numerusform>
                <numerusform>tbsp</numerusform>
            </translation>
        </message>
        <message id="portion.thick slice" numerus="yes">
            <translation>
                <numerusform>thick slice</numerusform>
                <numerusform>thick slices</numerusform>
            </translation>
        </message>
        <message id="portion.thigh" numerus="yes">
            <translation>
                <numerusform>thigh</numerusform>
                <numerusform>thighs</numerusform>
            </translation>
        </message>
        <message id="portion.thin slice" numerus="yes">
            <translation>
                <numerusform>thin slice</numerusform>
                <numerusform>thin slices</numerusform>
            </translation>
        </message>
        <message id="portion.tin" numerus="yes">
            <translation>
                <numerusform>can</numerusform>
                <numerusform>cans</numerusform>
            </translation>
        </message>
        <message id="portion.tomato" numerus="yes">
            <translation>
                <numerusform>tomato</numerusform>
                <numerusform>tomatoes</numerusform>
            </translation>
        </message>
        <message id="portion.tortilla" numerus="yes">
            <translation>
                <numerusform>tortilla</numerusform>
                <numerusform>tortillas</numerusform>
            </translation>
        </message>
        <message id="portion.tsp" numerus="yes">
            <translation>
                <numerusform>tsp</numerusform>
                <numerusform>tsp</numerusform>
            </translation>
        </message>
        <message id="portion.waffle" numerus="yes">
            <translation>
                <numerusform>waffle</numerusform>
                <numerusform>waffles</numerusform>
            </translation>
        </message>
        <message id="portion.wedge" numerus="yes">
            <translation>
                <numerusform>wedge</numerusform>
                <numerusform>wedges</numerusform>
            </translation>
        </message>
        <message id="portion.wing" numerus="yes">
            <translation>
                <numerusform>wing</numerusform>
                <numerusform>wings</numerusform>
            </translation>
        </message>
        <message id="portion.wrap" numerus="yes">
            <translation>
                <numerusform>wrap</numerusform>
                <numerusform>wraps</numerusform>
            </translation>
        </message>
    </context>
</TS>
