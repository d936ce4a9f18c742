using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// One more value of a building, such as its troops.
public sealed record UiAllianceBuildingAdditionalInfoViewModel
{
    public static readonly UiAllianceBuildingAdditionalInfoViewModel Hidden = new() { IsVisible = false };

    public bool IsVisible { get; init; } = true;
    public UiIcon.DataType IconDataType { get; init; }
    public string InfoName { get; init; } = "";
    /// The value now.
    public Func<string> Text { get; init; } = () => "";
    /// For narrow places.
    public Func<string> ShortText { get; init; } = () => "";
    public bool ShouldUpdateEverySecond { get; init; }
}
