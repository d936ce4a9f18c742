using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>What the progress bar of a building shows.</summary>
public sealed record UiAllianceBuildingProgressViewModel
{
    public static readonly UiAllianceBuildingProgressViewModel Hidden = new() { IsVisible = false };

    public bool IsVisible { get; init; } = true;
    /// <summary>What is missing now, or the seconds that are left.</summary>
    public Func<long> RemainingProgress { get; init; } = () => 0;
    /// <summary>0 for bars of time.</summary>
    public long MaxProgress { get; init; }
    /// <summary>0..1, or -1 to derive it from the remaining and the whole amount.</summary>
    public float Progress { get; init; } = -1;
    public bool ShouldUpdateEverySecond { get; init; }
    public UiGenericProgressBar.Color Color { get; init; }
    public UiIcon.DataType IconDataType { get; init; }
    /// <summary>For an icon of a resource.</summary>
    public UiResourceType ResourceType { get; init; } = UiResourceType.Invalid;
    public UiGenericProgressBar.ValueType ValueType { get; init; } = UiGenericProgressBar.ValueType.LimitedAmount;
    /// <summary>The less is left, the fuller.</summary>
    public bool ReduceMode { get; init; } = true;
}
