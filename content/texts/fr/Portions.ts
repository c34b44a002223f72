<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr">
    <context>
        <name />
        <message id="portion.anchovy" numerus="yes">
            <translation>
                <numerusform>anchois</numerusform>
                <numerusform>anchois</numerusform>
            </translation>
        </message>
        <message id="portion.apricot" numerus="yes">
            <translation>
                <numerusform>abricot</numerusform>
                <numerusform>abricots</numerusform>
            </translation>
        </message>
        <message id="portion.bag" numerus="yes">
            <translation>
                <numerusform>sachet</numerusform>
                <numerusform>sachets</numerusform>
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
                <numerusform>barre</numerusform>
                <numerusform>barres</numerusform>
            </translation>
        </message>
        <message id="portion.beet" numerus="yes">
            <translation>
                <numerusform>betterave</numerusform>
                <numerusform>betteraves</numerusform>
            </translation>
        </message>
        <message id="portion.berry" numerus="yes">
            <translation>
                <numerusform>baie</numerusform>
                <numerusform>baies</numerusform>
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
                <numerusform>bouteille</numerusform>
                <numerusform>bouteilles</numerusform>
            </translation>
        </message>
        <message id="portion.bowl" numerus="yes">
            <translation>
                <numerusform>bol</numerusform>
                <numerusform>bols</numerusform>
            </translation>
        </message>
        <message id="portion.box" numerus="yes">
            <translation>
                <numerusform>boîte</numerusform>
                <numerusform>boîtes</numerusform>
            </translation>
        </message>
        <message id="portion.breadstick" numerus="yes">
            <translation>
                <numerusform>gressin</numerusform>
                <numerusform>gressins</numerusform>
            </translation>
        </message>
        <message id="portion.breast" numerus="yes">
            <translation>
                <numerusform>blanc</numerusform>
                <numerusform>blancs</numerusform>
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
                <numerusform>bulbe</numerusform>
                <numerusform>bulbes</numerusform>
            </translation>
        </message>
        <message id="portion.bun" numerus="yes">
            <translation>
                <numerusform>petit pain</numerusform>
                <numerusform>petits pains</numerusform>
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
                <numerusform>plaquette</numerusform>
                <numerusform>plaquettes</numerusform>
            </translation>
        </message>
        <message id="portion.cake" numerus="yes">
            <translation>
                <numerusform>gâteau</numerusform>
                <numerusform>gâteaux</numerusform>
            </translation>
        </message>
        <message id="portion.can" numerus="yes">
            <translation>
                <numerusform>canette</numerusform>
                <numerusform>canettes</numerusform>
            </translation>
        </message>
        <message id="portion.carrot" numerus="yes">
            <translation>
                <numerusform>carotte</numerusform>
                <numerusform>carottes</numerusform>
            </translation>
        </message>
        <message id="portion.cherry" numerus="yes">
            <translation>
                <numerusform>cerise</numerusform>
                <numerusform>cerises</numerusform>
            </translation>
        </message>
        <message id="portion.chip" numerus="yes">
            <translation>
                <numerusform>chips</numerusform>
                <numerusform>chips</numerusform>
            </translation>
        </message>
        <message id="portion.chocolate bar" numerus="yes">
            <translation>
                <numerusform>tablette</numerusform>
                <numerusform>tablettes</numerusform>
            </translation>
        </message>
        <message id="portion.chop" numerus="yes">
            <translation>
                <numerusform>côtelette</numerusform>
                <numerusform>côtelettes</numerusform>
            </translation>
        </message>
        <message id="portion.clove" numerus="yes">
            <translation>
                <numerusform>gousse</numerusform>
                <numerusform>gousses</numerusform>
            </translation>
        </message>
        <message id="portion.container" numerus="yes">
            <translation>
                <numerusform>pot</numerusform>
                <numerusform>pots</numerusform>
            </translation>
        </message>
        <message id="portion.cookie" numerus="yes">
            <translation>
                <numerusform>biscuit</numerusform>
                <numerusform>biscuits</numerusform>
            </translation>
        </message>
        <message id="portion.crab" numerus="yes">
            <translation>
                <numerusform>crabe</numerusform>
                <numerusform>crabes</numerusform>
            </translation>
        </message>
        <message id="portion.crab leg" numerus="yes">
            <translation>
                <numerusform>patte</numerusform>
                <numerusform>pattes</numerusform>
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
                <numerusform>écrevisse</numerusform>
                <numerusform>écrevisses</numerusform>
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
                <numerusform>concombre</numerusform>
                <numerusform>concombres</numerusform>
            </translation>
        </message>
        <message id="portion.cup" numerus="yes">
            <translation>
                <numerusform>tasse</numerusform>
                <numerusform>tasses</numerusform>
            </translation>
        </message>
        <message id="portion.date" numerus="yes">
            <translation>
                <numerusform>datte</numerusform>
                <numerusform>dattes</numerusform>
            </translation>
        </message>
        <message id="portion.doughnut" numerus="yes">
            <translation>
                <numerusform>beignet</numerusform>
                <numerusform>beignets</numerusform>
            </translation>
        </message>
        <message id="portion.drumstick" numerus="yes">
            <translation>
                <numerusform>pilon</numerusform>
                <numerusform>pilons</numerusform>
            </translation>
        </message>
        <message id="portion.ear" numerus="yes">
            <translation>
                <numerusform>oreille</numerusform>
                <numerusform>oreilles</numerusform>
            </translation>
        </message>
        <message id="portion.egg" numerus="yes">
            <translation>
                <numerusform>œuf</numerusform>
                <numerusform>œufs</numerusform>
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
                <numerusform>très grosse pièce</numerusform>
                <numerusform>très grosses pièces</numerusform>
            </translation>
        </message>
        <message id="portion.extra small" numerus="yes">
            <translation>
                <numerusform>très petite pièce</numerusform>
                <numerusform>très petites pièces</numerusform>
            </translation>
        </message>
        <message id="portion.fig" numerus="yes">
            <translation>
                <numerusform>figue</numerusform>
                <numerusform>figues</numerusform>
            </translation>
        </message>
        <message id="portion.fillet" numerus="yes">
            <translation>
                <numerusform>filet</numerusform>
                <numerusform>filets</numerusform>
            </translation>
        </message>
        <message id="portion.filled roll" numerus="yes">
            <translation>
                <numerusform>rouleau</numerusform>
                <numerusform>rouleaux</numerusform>
            </translation>
        </message>
        <message id="portion.finger" numerus="yes">
            <translation>
                <numerusform>doigt</numerusform>
                <numerusform>doigts</numerusform>
            </translation>
        </message>
        <message id="portion.floweret" numerus="yes">
            <translation>
                <numerusform>bouquet</numerusform>
                <numerusform>bouquets</numerusform>
            </translation>
        </message>
        <message id="portion.glass" numerus="yes">
            <translation>
                <numerusform>verre</numerusform>
                <numerusform>verres</numerusform>
            </translation>
        </message>
        <message id="portion.grape" numerus="yes">
            <translation>
                <numerusform>grain</numerusform>
                <numerusform>grains</numerusform>
            </translation>
        </message>
        <message id="portion.half" numerus="yes">
            <translation>
                <numerusform>moitié</numerusform>
                <numerusform>moitiés</numerusform>
            </translation>
        </message>
        <message id="portion.head" numerus="yes">
            <translation>
                <numerusform>pied</numerusform>
                <numerusform>pieds</numerusform>
            </translation>
        </message>
        <message id="portion.jar" numerus="yes">
            <translation>
                <numerusform>petit pot</numerusform>
                <numerusform>petits pots</numerusform>
            </translation>
        </message>
        <message id="portion.jumbo" numerus="yes">
            <translation>
                <numerusform>pièce géante</numerusform>
                <numerusform>pièces géantes</numerusform>
            </translation>
        </message>
        <message id="portion.large" numerus="yes">
            <translation>
                <numerusform>grosse pièce</numerusform>
                <numerusform>grosses pièces</numerusform>
            </translation>
        </message>
        <message id="portion.large serving" numerus="yes">
            <translation>
                <numerusform>grande portion</numerusform>
                <numerusform>grandes portions</numerusform>
            </translation>
        </message>
        <message id="portion.large slice" numerus="yes">
            <translation>
                <numerusform>grande tranche</numerusform>
                <numerusform>grandes tranches</numerusform>
            </translation>
        </message>
        <message id="portion.leaf" numerus="yes">
            <translation>
                <numerusform>feuille</numerusform>
                <numerusform>feuilles</numerusform>
            </translation>
        </message>
        <message id="portion.leek" numerus="yes">
            <translation>
                <numerusform>poireau</numerusform>
                <numerusform>poireaux</numerusform>
            </translation>
        </message>
        <message id="portion.leg" numerus="yes">
            <translation>
                <numerusform>cuisse</numerusform>
                <numerusform>cuisses</numerusform>
            </translation>
        </message>
        <message id="portion.lobster" numerus="yes">
            <translation>
                <numerusform>homard</numerusform>
                <numerusform>homards</numerusform>
            </translation>
        </message>
        <message id="portion.meatball" numerus="yes">
            <translation>
                <numerusform>boulette</numerusform>
                <numerusform>boulettes</numerusform>
            </translation>
        </message>
        <message id="portion.medium" numerus="yes">
            <translation>
                <numerusform>pièce</numerusform>
                <numerusform>pièces</numerusform>
            </translation>
        </message>
        <message id="portion.mini" numerus="yes">
            <translation>
                <numerusform>mini-pièce</numerusform>
                <numerusform>mini-pièces</numerusform>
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
                <numerusform>champignon</numerusform>
                <numerusform>champignons</numerusform>
            </translation>
        </message>
        <message id="portion.nut" numerus="yes">
            <translation>
                <numerusform>noix</numerusform>
                <numerusform>noix</numerusform>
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
                <numerusform>oignon</numerusform>
                <numerusform>oignons</numerusform>
            </translation>
        </message>
        <message id="portion.oyster" numerus="yes">
            <translation>
                <numerusform>huître</numerusform>
                <numerusform>huîtres</numerusform>
            </translation>
        </message>
        <message id="portion.package" numerus="yes">
            <translation>
                <numerusform>paquet</numerusform>
                <numerusform>paquets</numerusform>
            </translation>
        </message>
        <message id="portion.packet" numerus="yes">
            <translation>
                <numerusform>sachet</numerusform>
                <numerusform>sachets</numerusform>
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
                <numerusform>viennoiserie</numerusform>
                <numerusform>viennoiseries</numerusform>
            </translation>
        </message>
        <message id="portion.pat" numerus="yes">
            <translation>
                <numerusform>noisette</numerusform>
                <numerusform>noisettes</numerusform>
            </translation>
        </message>
        <message id="portion.patty" numerus="yes">
            <translation>
                <numerusform>galette</numerusform>
                <numerusform>galettes</numerusform>
            </translation>
        </message>
        <message id="portion.pepper" numerus="yes">
            <translation>
                <numerusform>poivron</numerusform>
                <numerusform>poivrons</numerusform>
            </translation>
        </message>
        <message id="portion.pie" numerus="yes">
            <translation>
                <numerusform>tourte</numerusform>
                <numerusform>tourtes</numerusform>
            </translation>
        </message>
        <message id="portion.piece" numerus="yes">
            <translation>
                <numerusform>pièce</numerusform>
                <numerusform>pièces</numerusform>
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
                <numerusform>assiette</numerusform>
                <numerusform>assiettes</numerusform>
            </translation>
        </message>
        <message id="portion.plum" numerus="yes">
            <translation>
                <numerusform>prune</numerusform>
                <numerusform>prunes</numerusform>
            </translation>
        </message>
        <message id="portion.pod" numerus="yes">
            <translation>
                <numerusform>cosse</numerusform>
                <numerusform>cosses</numerusform>
            </translation>
        </message>
        <message id="portion.portion" numerus="yes">
            <translation>
                <numerusform>portion</numerusform>
                <numerusform>portions</numerusform>
            </translation>
        </message>
        <message id="portion.potato" numerus="yes">
            <translation>
                <numerusform>pomme de terre</numerusform>
                <numerusform>pommes de terre</numerusform>
            </translation>
        </message>
        <message id="portion.pouch" numerus="yes">
            <translation>
                <numerusform>poche</numerusform>
                <numerusform>poches</numerusform>
            </translation>
        </message>
        <message id="portion.pretzel" numerus="yes">
            <translation>
                <numerusform>bretzel</numerusform>
                <numerusform>bretzels</numerusform>
            </translation>
        </message>
        <message id="portion.prune" numerus="yes">
            <translation>
                <numerusform>pruneau</numerusform>
                <numerusform>pruneaux</numerusform>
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
                <numerusform>radis</numerusform>
                <numerusform>radis</numerusform>
            </translation>
        </message>
        <message id="portion.rib" numerus="yes">
            <translation>
                <numerusform>côte</numerusform>
                <numerusform>côtes</numerusform>
            </translation>
        </message>
        <message id="portion.roll" numerus="yes">
            <translation>
                <numerusform>petit pain</numerusform>
                <numerusform>petits pains</numerusform>
            </translation>
        </message>
        <message id="portion.root" numerus="yes">
            <translation>
                <numerusform>racine</numerusform>
                <numerusform>racines</numerusform>
            </translation>
        </message>
        <message id="portion.sandwich" numerus="yes">
            <translation>
                <numerusform>sandwich</numerusform>
                <numerusform>sandwichs</numerusform>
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
                <numerusform>saucisse</numerusform>
                <numerusform>saucisses</numerusform>
            </translation>
        </message>
        <message id="portion.scoop" numerus="yes">
            <translation>
                <numerusform>dose</numerusform>
                <numerusform>doses</numerusform>
            </translation>
        </message>
        <message id="portion.serving" numerus="yes">
            <translation>
                <numerusform>portion</numerusform>
                <numerusform>portions</numerusform>
            </translation>
        </message>
        <message id="portion.shot" numerus="yes">
            <translation>
                <numerusform>dose</numerusform>
                <numerusform>doses</numerusform>
            </translation>
        </message>
        <message id="portion.shrimp" numerus="yes">
            <translation>
                <numerusform>crevette</numerusform>
                <numerusform>crevettes</numerusform>
            </translation>
        </message>
        <message id="portion.slice" numerus="yes">
            <translation>
                <numerusform>tranche</numerusform>
                <numerusform>tranches</numerusform>
            </translation>
        </message>
        <message id="portion.small" numerus="yes">
            <translation>
                <numerusform>petite pièce</numerusform>
                <numerusform>petites pièces</numerusform>
            </translation>
        </message>
        <message id="portion.small serving" numerus="yes">
            <translation>
                <numerusform>petite portion</numerusform>
                <numerusform>petites portions</numerusform>
            </translation>
        </message>
        <message id="portion.small slice" numerus="yes">
            <translation>
                <numerusform>petite tranche</numerusform>
                <numerusform>petites tranches</numerusform>
            </translation>
        </message>
        <message id="portion.spear" numerus="yes">
            <translation>
                <numerusform>pointe</numerusform>
                <numerusform>pointes</numerusform>
            </translation>
        </message>
        <message id="portion.sprig" numerus="yes">
            <translation>
                <numerusform>brin</numerusform>
                <numerusform>brins</numerusform>
            </translation>
        </message>
        <message id="portion.stalk" numerus="yes">
            <translation>
                <numerusform>branche</numerusform>
                <numerusform>branches</numerusform>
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
                <numerusform>bâtonnet</numerusform>
                <numerusform>bâtonnets</numerusform>
            </translation>
        </message>
        <message id="portion.strip" numerus="yes">
            <translation>
                <numerusform>lanière</numerusform>
                <numerusform>lanières</numerusform>
            </translation>
        </message>
        <message id="portion.sundae" numerus="yes">
            <translation>
                <numerusform>coupe</numerusform>
                <numerusform>coupes</numerusform>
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
                <numerusform>tamal</numerusform>
                <numerusform>tamales</numerusform>
            </translation>
        </message>
        <message id="portion.tart" numerus="yes">
            <translation>
                <numerusform>tartelette</numerusform>
                <numerusform>tartelettes</numerusform>
            </translation>
        </message>
        <message id="portion.tbsp" numerus="yes">
            <translation>
                <numerusform>c. à soupe</numerusform>
                <numerusform>c. à soupe</numerusform>
            </translation>
        </message>
        <message id="portion.thick slice" numerus="yes">
            <translation>
                <numerusform>tranche épaisse</numerusform>
                <numerusform>tranches épaisses</numerusform>
            </translation>
        </message>
        <message id="portion.thigh" numerus="yes">
            <translation>
                <numerusform>haut de cuisse</numerusform>
                <numerusform>hauts de cuisse</numerusform>
            </translation>
        </message>
        <message id="portion.thin slice" numerus="yes">
            <translation>
                <numerusform>tranche fine</numerusform>
                <numerusform>tranches fines</numerusform>
            </translation>
        </message>
        <message id="portion.tin" numerus="yes">
            <translation>
                <numerusform>boîte</numerusform>
                <numerusform>boîtes</numerusform>
            </translation>
        </message>
        <message id="portion.tomato" numerus="yes">
            <translation>
                <numerusform>tomate</numerusform>
                <numerusform>tomates</numerusform>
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
                <numerusform>c. à café</numerusform>
                <numerusform>c. à café</numerusform>
            </translation>
        </message>
        <message id="portion.waffle" numerus="yes">
            <translation>
                <numerusform>gaufre</numerusform>
                <numerusform>gaufres</numerusform>
            </translation>
        </message>
        <message id="portion.wedge" numerus="yes">
            <translation>
                <numerusform>quartier</numerusform>
                <numerusform>quartiers</numerusform>
            </translation>
        </message>
        <message id="portion.wing" numerus="yes">
            <translation>
                <numerusform>aile</numerusform>
                <numerusform>ailes</numerusform>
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
