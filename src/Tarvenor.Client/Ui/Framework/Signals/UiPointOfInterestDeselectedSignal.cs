using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player has let go of something in the city.</summary>
public sealed class UiPointOfInterestDeselectedSignal : Signal<PointOfInterestType>;
