using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Framework.Signals;

/// The player looks for alliances.
public sealed class UiSearchAllianceTriggeredSignal : Signal<AllianceSearchModel>;
