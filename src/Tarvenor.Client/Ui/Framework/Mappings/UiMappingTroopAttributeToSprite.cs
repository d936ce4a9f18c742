namespace Tarvenor.Ui.Framework.Mappings;

/// The sign of each kind of troops.
public sealed class UiMappingTroopAttributeToSprite : UiMappingScriptableObject<UiTroopAttribute, Sprite?>;
