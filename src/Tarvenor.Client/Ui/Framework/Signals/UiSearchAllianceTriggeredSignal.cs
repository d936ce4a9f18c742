using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player looks for alliances.</summary>
public sealed class UiSearchAllianceTriggeredSignal : Signal<AllianceSearchModel>;
