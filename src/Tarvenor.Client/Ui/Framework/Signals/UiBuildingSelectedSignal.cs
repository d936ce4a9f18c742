using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Framework.Signals;

/// The player has chosen a building; its slot, and what that leads to.
public sealed class UiBuildingSelectedSignal : Signal<int, BuildingPickMode>;
