using System.Collections;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Gear;
using Tarvenor.Model.Players;
using Tarvenor.Services;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Gear;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Navigation;
using Tarvenor.WorldMap.Tasks;
using static Tarvenor.Tutorial.TutorialBlockNames;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Starts a block of the tutorial when the player first meets what it explains.</summary>
public sealed class TutorialTriggers
{
    Routine? m_explainMapCo;

    [Inject] public ITutorialService TutorialService { get; set; }
    [Inject] public TutorialModel TutorialModel { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public WmAutomatedTaskManagerModel MapTasks { get; set; }
    [Inject] public ICoroutineService RoutineRunner { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IFarmingGroundDataProvider FarmingGroundDataProvider { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IGuardianDataProvider GuardianDataProvider { get; set; }
    [Inject] public IGuardianGearDataProvider GuardianGearDataProvider { get; set; }
    [Inject] public UiOpenedDialogChangedSignal OpenedDialogChangedSignal { get; set; }
    [Inject] public UiOverlayOpenedSignal UiOverlayOpenedSignal { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public UiSetupArmySignal SetupArmySignal { get; set; }
    [Inject] public UiSetupSpySignal SetupSpySignal { get; set; }

    bool IsInIngameTutorial => PlayerModel.PlayerInfo?.tutorialStatus == Shr.PlayerTutorialStatus.PlayerTutorialStatus_IN_GAME;

    public void Add()
    {
        OpenedDialogChangedSignal.AddListener(OnDialogOpened);
        UiOverlayOpenedSignal.AddListener(CheckClaimAndEquipGearBlockTrigger);
        SceneSwitchedSignal.AddListener(CheckWorldMapBlockTrigger);
        SetupArmySignal.AddListener(CheckMarchTriggers);
        SetupSpySignal.AddListener(CheckSpyBlockTrigger);
    }

    public void Remove()
    {
        RoutineRunner.StopCoroutine(m_explainMapCo);
        OpenedDialogChangedSignal.RemoveListener(OnDialogOpened);
        UiOverlayOpenedSignal.RemoveListener(CheckClaimAndEquipGearBlockTrigger);
        SceneSwitchedSignal.RemoveListener(CheckWorldMapBlockTrigger);
        SetupArmySignal.RemoveListener(CheckMarchTriggers);
        SetupSpySignal.RemoveListener(CheckSpyBlockTrigger);
    }

    void OnDialogOpened(DialogType type)
    {
        if (UiView.DialogManager?.IsCurrent(DialogType.Alliances) == true)
        {
            if (!UiView.Data.PlayerDataProvider.InAlliance()) TriggerBlock(JOIN_ALLIANCE);
        }
        else if (type == DialogType.Info && SelectionModel.BuildingType == UiBuildingType.Palace) TriggerBlock(PALACE_ENTERED);
        else if (type == DialogType.Building && SelectionModel.BuildingType == UiBuildingType.Barracks) CheckBarracksEnteredBlockTrigger();
        else CheckForgeBlockTrigger(type);
    }

    /// <summary>The block ends with an order to train, which has to wait while others train. It begins in the list of troops,
    /// but whoever comes back to the barracks may see the page of one troop.</summary>
    void CheckBarracksEnteredBlockTrigger()
    {
        if (UiView.DialogManager is { GoingBack: true }) return;
        if (UiView.Data.TroopDataProvider.GetActiveTaskCount(UiTroopCategory.Mortal) == 0) TriggerBlock(BARRACKS_ENTERED);
    }

    /// <summary>Waits for the forge's panel, because the screen for its upgrade does not offer the crafting book.
    /// Players who are already in the book need not be guided there.</summary>
    void CheckForgeBlockTrigger(DialogType type)
    {
        if (BuildingDataProvider.IsLocked(UiBuildingType.Forge) || GuardianGearDataProvider.IsCraftingInProgress()) return;
        if (type == DialogType.Info && SelectionModel.BuildingType == UiBuildingType.Forge) TriggerBlock(FORGE_ENTERED);
        else if (type == DialogType.CraftingBook) TriggerBlock(FORGE_ENTERED, TutorialStepNames.CRAFTING_WELCOME);
    }

    void CheckWorldMapBlockTrigger()
    {
        RoutineRunner.StopCoroutine(m_explainMapCo);
        m_explainMapCo = ApplicationModel.OnMap ? RoutineRunner.StartCoroutine(ExplainMap()) : null;
    }

    /// <summary>Many ways to the map lead on to a target or a dialog there, which would cover the buttons that the block points at.</summary>
    IEnumerator ExplainMap()
    {
        for (int frame = 0; frame <= UiSwitchToSceneAndDoSthCommand.FRAMES_BEFORE_ACTION; frame++) yield return null;
        while (ApplicationModel.InSceneTransition || MapTasks.HasTask || UiView.DialogManager is { HasOpenDialogs: true }) yield return null;
        TriggerBlock(WORLD_MAP);
    }

    /// <summary>Nothing is said about troops for an ally or for his rally, whatever is selected on the map.</summary>
    void CheckMarchTriggers()
    {
        if (SelectionModel.ReinforcementsSelectionData.IsValid || SelectionModel.RallySelectionData.SelectedRallyId > 0) return;
        if (SelectionModel.SelectedWmEntityType == WmEntityType.Monster) TriggerBlock(MONSTER);
        else if (SelectionModel.SelectedWmEntityType == WmEntityType.City) TriggerBlock(ATTACK_CITY);
        else if (SelectionModel.SelectedWmEntityType != WmEntityType.FarmingGround) return;
        else if (FarmingGroundDataProvider.IsOccupiedByEnemy()) TriggerBlock(ATTACK_FARMING_GROUND);
        else if (FarmingGroundDataProvider.IsNotOccupied()) TriggerBlock(FARMING_GROUND);
    }

    void CheckSpyBlockTrigger() => TriggerBlock(TutorialModel.WasPlayed(PRESENT_SPY) ? EXPLAIN_SPY : PRESENT_SPY);

    void CheckClaimAndEquipGearBlockTrigger(OverlayType type, IDialogContext? context)
    {
        if (type == OverlayType.Unboxing && context is UiUnboxingData { GuardianGear: { } piece } && CanBeWorn(piece)) TriggerBlock(CRAFTING_CLAIM_AND_EQUIP);
    }

    /// <summary>By the guardian whose equipment the block leads to.</summary>
    bool CanBeWorn(GuardianGear piece) =>
        GuardianDataProvider.GetGuardianByAvailability() is { } guardian
        && GuardianGearDataProvider.GetGuardianGearDefinition(piece.DefinitionId) is { } plan
        && GuardianDataProvider.GetLevel(GuardianDataProvider.GetUniqueIdOwn(guardian)) >= GuardianGearDataProvider.GetLevelToWear(plan);

    void TriggerBlock(string blockId, string stepId = "")
    {
        if (!IsInIngameTutorial || TutorialModel.IsCurrentBlock(blockId) || TutorialModel.WasPlayed(blockId)) return;
        TutorialModel.SetCurrentBlockImmediate(blockId, stepId, insertCurrentBlock: true);
        TutorialService.BlockTriggered(blockId);
    }
}
