namespace Tarvenor.Ui.Framework.Mappings;

/// Selectable durations in seconds, with the text key of each. The first one is the default.
public sealed class UiMappingSecondsToLocaKey : UiMappingScriptableObject<int, string>;
