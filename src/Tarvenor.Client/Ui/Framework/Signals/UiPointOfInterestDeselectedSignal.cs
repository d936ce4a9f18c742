using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Framework.Signals;

/// The player has let go of something in the city.
public sealed class UiPointOfInterestDeselectedSignal : Signal<PointOfInterestType>;
