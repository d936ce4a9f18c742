namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>Why a building cannot be used yet, or what to do next.</summary>
public sealed record UiAllianceBuildingMainDialogBottomActionViewModel(string HintText)
{
    public static readonly UiAllianceBuildingMainDialogBottomActionViewModel Hidden = new("") { IsVisible = false };

    public bool IsVisible { get; init; } = true;
    public UiButtonViewModel Button { get; init; } = UiButtonViewModel.Hidden;
}
