namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>Selectable colours, by the hexadecimal text that is stored.</summary>
public sealed class MappingHexToColor : UiMappingScriptableObject<string, Color>;
