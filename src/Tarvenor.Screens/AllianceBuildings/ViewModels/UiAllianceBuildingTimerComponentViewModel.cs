namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <param name="RemainingTime">Seconds now. Null hides the timer.</param>
public sealed record UiAllianceBuildingTimerComponentViewModel(Func<long>? RemainingTime);
