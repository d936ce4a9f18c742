/*
 * Builds the table that turns a tutorial action's enum value into the object that carries it out.
 * `PostConstruct` fetches the plain actions from the binder and then lets `AddSearch` add the
 * pairs that first have to find an element. Lookups through `GetAction` only read the table, so
 * the same action gives the same object each time. Until `PostConstruct` has run, the table is
 * empty and a lookup gives null.
 */
using Tarvenor.Ui.Screens.Tutorials.Actions;
using Tarvenor.Ui.Screens.Tutorials.Searches;
using static Tarvenor.Ui.Screens.Tutorials.TutorialActionEnum;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Maps each action to the object that performs it.</summary>
public sealed class TutorialActionsMapping : IPostConstruct
{
    Dictionary<TutorialActionEnum, ITutorialAction> m_mapping = [];

    [Inject] public Binder InjectionBinder { get; set; }

    /// <summary>Returns null for an action without effect.</summary>
    public ITutorialAction? GetAction(TutorialActionEnum action) => m_mapping.GetValueOrDefault(action);

    public void PostConstruct()
    {
        // Replaces the whole table, so it has to come before the `AddSearch` calls: pairs added
        // earlier would be lost with the old dictionary. The indexer overwrites silently, so an
        // enum value listed twice keeps the later object.
        m_mapping = new()
        {
            [SystemShowCharacterDialog] = InjectionBinder.Get<ShowCharacterDialogAction>(),
            [SystemShowTextDialog] = InjectionBinder.Get<ShowTextBoxAction>(),
            [SystemBlockAllInput] = InjectionBinder.Get<BlockAllInputAction>(),
            [SystemResetCamera] = InjectionBinder.Get<ResetCameraAction>(),
            [SystemDisableActionBar] = InjectionBinder.Get<DisableActionBarAction>(),
            [SystemOpenDialog] = InjectionBinder.Get<OpenDialogAction>(),
            [SystemSelectBuilding] = InjectionBinder.Get<SelectBuildingAction>(),
            [SystemHideTopBar] = InjectionBinder.Get<HideTopBarAction>(),
            [SystemHideBottomBar] = InjectionBinder.Get<HideBottomBarAction>(),
            [SystemHideRecommendedMissionBar] = InjectionBinder.Get<HideRecommendedMissionsBarAction>(),
            [SystemPalaceLevelUpgrade] = InjectionBinder.Get<PalaceLevelUpgradeAction>(),
            [SystemUseChangeNameItem] = InjectionBinder.Get<UseChangeNameItemAction>(),
            [SystemSelectMonsterTarget] = InjectionBinder.Get<SelectMonsterTargetAction>(),
            [SystemResetCraftingFilters] = InjectionBinder.Get<ResetCraftingFiltersAction>(),
            [SystemSelectAvailableGuardian] = InjectionBinder.Get<SelectAvailableGuardianAction>(),
            [UserWait] = InjectionBinder.Get<RequireWaitAction>(),
            [UserSelectButton] = InjectionBinder.Get<RequireButtonClickAction>(),
            [UserSelectBuildingSlot] = InjectionBinder.Get<RequireClickOnBuildingSlotAction>(),
            [UserClickAnywhere] = InjectionBinder.Get<RequireClickAnywhere>(),
            [UserOpenAnyDialog] = InjectionBinder.Get<RequireOpenAnyDialog>(),
            [UserCloseDialogs] = InjectionBinder.Get<RequireCloseDialogs>(),
        };
        AddSearch<SearchButtonAction>(SystemHighlightButton, SystemBlockAllInputExceptButton);
        // The only pair with `isUi: false`. The flag reaches both actions, so the highlight and
        // the input block treat the slot alike.
        AddSearch<SearchBuildingSlotAction>(SystemHighlightBuildingSlot, SystemBlockAllInputExceptBuildingSlot, isUi: false);
        AddSearch<SearchConstructionEntryAction>(SystemHighlightConstructionEntry, SystemBlockAllInputExceptConstructionEntry);
        AddSearch<SearchTroopEntryAction>(SystemHighlightTroopEntry, SystemBlockAllInputExceptTroopEntry);
        AddSearch<SearchGuardianEntryAction>(SystemHighlightGuardian, SystemBlockAllInputExceptGuardian);
        AddSearch<SearchGuardianQuickSelectionEntry>(SystemHighlightQuickSelectionGuardian, SystemBlockAllInputExceptQuickSelectionGuardian);
        AddSearch<SearchDivinePowerEntryAction>(SystemHighlightDivinePowerEntry, SystemBlockAllInputExceptDivinePowerEntry);
    }

    /// <summary>Each action gets a search of its own, because one step may use both.</summary>
    void AddSearch<T>(TutorialActionEnum highlight, TutorialActionEnum blockAllInputExcept, bool isUi = true) where T : SearchingAction
    {
        // The two `Get` calls must stay separate. For troop entries they give two
        // `SearchTroopEntryAction` objects, because that type is bound with `Each`: one for the
        // highlight and one for the input block. The wrappers are made with `new`, so the binder
        // injects nothing into them and what they need has to go through the constructor.
        m_mapping[highlight] = new HighlightAction(InjectionBinder.Get<T>(), isUi);
        m_mapping[blockAllInputExcept] = new BlockAllInputExceptAction(InjectionBinder.Get<T>(), isUi);
    }
}
