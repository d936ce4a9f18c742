namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>The icon of each troop attribute.</summary>
public sealed class UiMappingTroopAttributeToSprite : UiMappingScriptableObject<UiTroopAttribute, Sprite?>;
