namespace Tarvenor.Ui.Framework.Mappings;

/// The icon of each troop attribute.
public sealed class UiMappingTroopAttributeToSprite : UiMappingScriptableObject<UiTroopAttribute, Sprite?>;
