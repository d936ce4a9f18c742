namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>Selectable durations in seconds, with the text key of each. The first one is the default.</summary>
public sealed class UiMappingSecondsToLocaKey : UiMappingScriptableObject<int, string>;
