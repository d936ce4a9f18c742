using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player has chosen a building; its slot, and what that leads to.</summary>
public sealed class UiBuildingSelectedSignal : Signal<int, BuildingPickMode>;
