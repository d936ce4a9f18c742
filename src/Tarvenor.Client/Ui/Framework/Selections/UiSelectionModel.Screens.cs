namespace Tarvenor.Ui.Framework.Selections;

/// What the next screen is about. Written just before it opens.
public sealed partial class UiSelectionModel
{
    public UiActionButtonType SelectedActionButton { get; set; } = UiActionButtonType.Invalid;
    public int SelectedPlayerId { get; set; }
    public string SelectedPlayerProfileNickName { get; set; } = "";
    public string ItemTargetId { get; set; } = "";
    public string SelectedDivinePowerId { get; set; } = "";
    public UiBuildingType WantedBuildingType { get; set; }
    public UiItemCategory ItemCategory { get; set; }
    public UiUseMultipleItemsOverlayData UseMultipleItemsOverlayData { get; } = new();

    /// The choice in the city and on the map stays.
    void ResetSelections()
    {
        SelectedPlayerId = -1;
        SelectedPlayerProfileNickName = ItemTargetId = SelectedDivinePowerId = "";
        ItemCategory = UiItemCategory.Invalid;
        WantedBuildingType = UiBuildingType.Invalid;
        UseMultipleItemsOverlayData.Reset();
    }
}
