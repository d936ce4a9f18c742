using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// What the progress bar of a building shows.
public sealed record UiAllianceBuildingProgressViewModel
{
    public static readonly UiAllianceBuildingProgressViewModel Hidden = new() { IsVisible = false };

    public bool IsVisible { get; init; } = true;
    /// What is missing now, or the seconds that are left.
    public Func<long> RemainingProgress { get; init; } = () => 0;
    /// 0 for bars of time.
    public long MaxProgress { get; init; }
    /// 0..1, or -1 to derive it from the remaining and the whole amount.
    public float Progress { get; init; } = -1;
    public bool ShouldUpdateEverySecond { get; init; }
    public UiGenericProgressBar.Color Color { get; init; }
    public UiIcon.DataType IconDataType { get; init; }
    /// For an icon of a resource.
    public UiResourceType ResourceType { get; init; } = UiResourceType.Invalid;
    public UiGenericProgressBar.ValueType ValueType { get; init; } = UiGenericProgressBar.ValueType.LimitedAmount;
    /// The less is left, the fuller.
    public bool ReduceMode { get; init; } = true;
}
