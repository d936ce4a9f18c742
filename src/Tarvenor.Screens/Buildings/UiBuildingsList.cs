using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Vocabulary.UiBuildingRestriction;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>The buildings that can be built on a slot. One of them is always selected.</summary>
public sealed class UiBuildingsList : UiList
{
    readonly HashSet<UiBuildingType> m_allowedBuildings = [];
    bool m_scrollsToSelection;

    /// <summary>The order of the list. Buildings that are not available yet come last, sorted by the palace level that they need.</summary>
    [Authored] public UiBuildingType[] m_sortedBuildingTypeValues = [];

    /// <summary>`Invalid` if nothing can be built there.</summary>
    public UiBuildingType ChosenType => (GetSelectedEntry() as UiBuildingEntry)?.GetBuildingType() ?? UiBuildingType.Invalid;

    /// <summary>Raised when the player selects another building.</summary>
    public event Action? Chosen;

    public UiBuildingEntry? GetEntryIfVisible(UiBuildingType type) =>
        m_activeEntryObjects.OfType<UiBuildingEntry>().FirstOrDefault(entry => entry.GetBuildingType() == type);

    /// <summary>Selects the building that the player was led here for; otherwise the previous selection stays if it is still listed.</summary>
    public void Fill(int slotId)
    {
        int indexBefore = GetSelectedIndex();
        var typeBefore = ChosenType;
        var chosen = SelectionModel.WantedBuildingType is var wanted and not UiBuildingType.Invalid ? wanted : typeBefore;
        SelectionModel.WantedBuildingType = UiBuildingType.Invalid;
        m_allowedBuildings.Clear();
        Data.StartupDataModel.GetAllowedBuildingsForSlot(slotId, m_allowedBuildings);
        BeginRefill();
        foreach (var type in m_sortedBuildingTypeValues.Where(IsOffered).OrderBy(UiBuildingEntry.IsClosed)
            .ThenBy(Data.BuildingDataProvider.GetPalaceLevelForAmountIncrease))
            ((UiBuildingEntry)AddEntry()).SetBuildingType(type);
        EndRefill();
        SetSelectedEntry(GetEntryIfVisible(chosen)?.Index ?? 0, notify: false);
        m_scrollsToSelection |= GetSelectedIndex() != indexBefore || ChosenType != typeBefore;
    }

    /// <summary>Not in `Fill`: when the panel opens, the list has no height yet.</summary>
    protected override void OnLateFrame()
    {
        if (!m_scrollsToSelection) return;
        m_scrollsToSelection = false;
        EnsureThatEntryIsFullyVisible(GetInParents<ScrollView>()!, GetSelectedIndex());
    }

    protected override void OnAfterSelectionChange(int old, int index) => Chosen?.Invoke();

    /// <summary>Includes buildings that need a higher palace, so that the player sees what comes next.</summary>
    bool IsOffered(UiBuildingType type)
    {
        if (m_allowedBuildings.Count > 0 && !m_allowedBuildings.Contains(type)) return false;
        var restriction = Data.BuildingRestrictionProvider.GetBuildRestriction(type, 0);
        return !restriction.HasFlag(IsMandatory) && (restriction & (MaxAmountReached | PalaceLevelNotReached)) != MaxAmountReached;
    }
}
