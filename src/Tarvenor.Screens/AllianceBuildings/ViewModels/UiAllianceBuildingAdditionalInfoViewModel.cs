using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>One more value of a building, such as its troops.</summary>
public sealed record UiAllianceBuildingAdditionalInfoViewModel
{
    public static readonly UiAllianceBuildingAdditionalInfoViewModel Hidden = new() { IsVisible = false };

    public bool IsVisible { get; init; } = true;
    public UiIcon.DataType IconDataType { get; init; }
    public string InfoName { get; init; } = "";
    /// <summary>The value now.</summary>
    public Func<string> Text { get; init; } = () => "";
    /// <summary>For narrow places.</summary>
    public Func<string> ShortText { get; init; } = () => "";
    public bool ShouldUpdateEverySecond { get; init; }
}
