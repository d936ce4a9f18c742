namespace Tarvenor.Ui.Framework.Mappings;

/// Selectable colours, by the hexadecimal text that is stored.
public sealed class MappingHexToColor : UiMappingScriptableObject<string, Color>;
