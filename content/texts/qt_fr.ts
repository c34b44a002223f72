<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<!-- What Qt says in English where it speaks French otherwise. -->
<TS version="2.1" language="fr">
    <context>
        <name>FileDialog</name>
        <message>
            <source>Filter</source>
            <translation>Filtre</translation>
        </message>
    </context>
</TS>
