/*
 * Lists the guardians for the choice of a city guardian and previews the selected one.
 * UpdateContent sorts and refills the cards, then restores the selection or, just after opening,
 * selects the current city guardian. SelectEntry is the common path for clicks and for these
 * automatic selections: it fills the details, updates SelectionModel and sends the preview signal.
 * The choice becomes final only through the set button, which sends the order. Closing ends the
 * preview and clears the selection.
 */
using Tarvenor.Model.Guardians;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Lets the player choose the guardian that watches over the city. The pit shows the chosen one as a preview.</summary>
public sealed class UiGuardianQuickSelection : UiList
{
    /// <summary>
    /// True from the moment the listeners are added until the first AutoselectEntry, so that later
    /// updates don't select the city guardian again.
    /// </summary>
    bool m_justEnabled;

    [Inject] public GuardianOrders Orders { get; set; }
    [Inject] public ChangeCityGuardianPreviewSignal ChangeCityGuardianPreview { get; set; }

    [Authored] public UiDialog m_dialog;
    [Authored] public Text m_cityGuardianName;
    [Authored] public UiQualityColor m_rarityInidicator;
    [Authored] public Text m_level;
    [Authored] public Image m_levelImage;
    [Authored] public UiGuardianEvolution m_evolution;
    /// <summary>The details of the chosen guardian.</summary>
    [Authored] public SceneObject m_guardianInfo;
    [Authored] public UiButton m_setButton;
    /// <summary>The explanation of what a city guardian does.</summary>
    [Authored] public SceneObject m_cityGuardianHint;

    public UiButton SetButton => m_setButton;

    public UiGuardianQuickSelectionEntry? GetGuardianByName(string guardianId) => m_activeEntryObjects.Cast<UiGuardianQuickSelectionEntry>()
        .FirstOrDefault(entry => string.Equals(entry.GuardianNameString, guardianId, StringComparison.OrdinalIgnoreCase));

    /// <summary>Keeps the selected guardian, also when another one that can now be summoned has moved before it.</summary>
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Remembered by id and before the refill, because sorting may give the same guardian
        // another index.
        string? selected = (GetSelectedEntry() as UiGuardianQuickSelectionEntry)?.GuardianNameString;
        List<LocalGuardianInfo> guardians =
            [.. Data.StartupDataProvider.GetGuardianIds().Where(id => GameAssetDatabaseManager.GetGuardian(id) != null).Select(GetGuardianInfo)];
        // When all else is equal, the names run backwards: of two such guardians "a" and "b", "b"
        // comes first.
        guardians.Sort(CompareListEntry);
        BeginRefill();
        foreach (var guardian in guardians) ((UiGuardianQuickSelectionEntry)AddEntry()).Init(guardian.m_name);
        EndRefill();
        // Restoring goes through SelectEntry, so level, stars and the set button are refreshed
        // with the new data as well.
        if (selected == null) AutoselectEntry();
        else SelectEntry(GetGuardianByName(selected)!.Index, selected);
        m_cityGuardianHint.SetActive(Data.GuardianDataProvider.GetOwnedGuardiansCount() > 0);
    }

    public bool SelectEntry(int index, string guardianId)
    {
        // A negative index is refused before anything changes.
        if (index < 0) return false;
        var guardians = Data.GuardianDataProvider;
        long id = guardians.GetUniqueIdOwn(guardianId);
        var rarity = guardians.GetGuardianRarity(guardianId);
        m_guardianInfo.SetActive(true);
        SetSelectedEntry(index, notify: true);
        m_cityGuardianName.Value = UiTextTools.GetGuardianName(guardianId) ?? "";
        m_rarityInidicator.SetGuardianRarity((int)rarity, forceUpdate: true);
        m_level.Value = UiTextTools.Fill("base.label.level_x", guardians.GetLevel(id));
        m_levelImage.ShowLevelBadge(rarity);
        m_evolution.Show(guardians.GetMaxEvolution(guardianId), guardians.GetEvolution(id));
        SelectionModel.SelectedGuardian = new(guardianId, Data.PlayerDataProvider.GetId());
        // Only a guardian in the state Summoned can be set, and not the one that already holds the
        // post. Others may still be selected and previewed.
        m_setButton.SceneObject.SetActive(guardians.GetState(id) == UiGuardianState.Summoned && !guardians.IsOwnCityGuardian(guardianId));
        ChangeCityGuardianPreview.Dispatch(guardianId, true);
        return true;
    }

    /// <summary>Guardians that the player has or can summon come first, then the most common ones. Within a rarity, guardians of the shop come first.</summary>
    public static int CompareListEntry(LocalGuardianInfo x, LocalGuardianInfo y) =>
        x.m_isOrCanSummon != y.m_isOrCanSummon ? y.m_isOrCanSummon.CompareTo(x.m_isOrCanSummon)
        : x.m_rarity != y.m_rarity ? x.m_rarity.CompareTo(y.m_rarity)
        : x.m_isPremium != y.m_isPremium ? y.m_isPremium.CompareTo(x.m_isPremium)
        : string.Compare(y.m_name, x.m_name, StringComparison.CurrentCulture);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_setButton.SetClickCallback(SetAsCityGuardian);
        m_setButton.SetOrder(GuardianOrders.CityGuardianKey);
        m_dialog.NeverLeadsBack = true;
        m_dialog.EnableBackButton(Close, useBackImage: false);
        UpdateEventType(UiLogicEventType.GuardianData);
    }

    protected override void AddListeners()
    {
        // Arms the automatic selection for this opening.
        base.AddListeners();
        m_justEnabled = true;
    }

    protected override void RemoveListeners()
    {
        // Ends the preview with the guardian that is in office now, which may be a newly set one.
        ChangeCityGuardianPreview.Dispatch(Data.GuardianDataProvider.GetCityGuardianName(), false);
        // Leaves no remembered selection, so the next opening goes through AutoselectEntry.
        DeselectAllEntries();
        base.RemoveListeners();
    }

    static LocalGuardianInfo GetGuardianInfo(string guardianId)
    {
        var guardians = Data.GuardianDataProvider;
        long id = guardians.GetUniqueIdOwn(guardianId);
        // Captured or sacrificed guardians count as summoned too, so they are sorted to the front
        // with the others that the player has.
        bool isSummoned = guardians.GetState(id) != UiGuardianState.NotSummoned;
        return new(guardianId, guardians.GetGuardianRarity(guardianId), guardians.IsPremiumGuardian(guardianId),
            isSummoned || guardians.CanSummonOrEvolve(guardianId, id), isSummoned);
    }

    /// <summary>Selects the city guardian once each time the panel opens.</summary>
    void AutoselectEntry()
    {
        // Details and button start hidden; SelectEntry shows them again if there is something to
        // select.
        m_setButton.SceneObject.SetActive(false);
        m_guardianInfo.SetActive(false);
        // Without a city guardian among the cards, the shared selection is emptied. With one, it
        // is selected only on the first pass after opening; on later passes the details stay
        // hidden.
        if (GetGuardianByName(Data.GuardianDataProvider.GetCityGuardianName()) is not { } cityGuardian)
            SelectionModel.SelectedGuardian = UniqueGuardianStruct.Null;
        else if (m_justEnabled) SelectEntry(cityGuardian.Index, cityGuardian.GuardianNameString);
        m_justEnabled = false;
    }

    /// <summary>
    /// Returns false without sending an order when no card is selected. The sound is left to the
    /// done callback.
    /// </summary>
    bool SetAsCityGuardian(UiButton button) =>
        GetSelectedEntry() is UiGuardianQuickSelectionEntry entry
        && Orders.SetAsCityGuardian(Data.GuardianDataProvider.GetUniqueIdOwn(entry.GuardianNameString), done: static () => GameSounds.Play(GameSound.Chime));

    /// <summary>Deselects the pit, which closes the panel.</summary>
    static bool Close(UiButton button)
    {
        SelectionModel.Deselect();
        return false;
    }
}
