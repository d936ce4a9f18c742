namespace Tarvenor.Ui.Framework.Mappings;

/// Colours to choose from, by the text under which the choice is stored.
public sealed class MappingHexToColor : UiMappingScriptableObject<string, Color>;
