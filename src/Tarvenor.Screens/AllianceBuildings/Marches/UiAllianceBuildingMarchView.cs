/*
 * Shows one march as a row: the player, the troops, the army below, and either a countdown on the
 * way or a working state after arrival. UpdateMarchData fills the row from a view model and keeps
 * it; UpdateContent then refreshes just the parts that depend on time. The click callbacks are set
 * once and read m_viewModel when they run, so a row that is given another march acts on the new
 * one.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.AllianceBuildings.Widgets;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Marches;

/// <summary>One march at a building, with its army folded away below it.</summary>
public sealed class UiAllianceBuildingMarchView : UiServerDrivenView
{
    [Authored] public FacePart m_profileImage;
    [Authored] public Text m_playerName, m_workingState, m_troopAmount;
    [Authored] public SceneObject m_marchingGroup;
    [Authored] public UiTimeFormatter m_marchTimeFormatter;
    [Authored] public UiButton m_actionButton, m_speedUpButton;
    /// <summary>The whole row.</summary>
    [Authored] public UiButton m_infoButton;
    [Authored] public Image m_infoSign;
    [Authored] public UiRallyArmy m_rallyArmy;
    [Authored] public UiAllianceBuildingFarmingComponent m_farmingComponent;

    UiAllianceBuildingMarchViewModel? m_viewModel;

    [Inject] public AllianceBuildingMarchActionHandler ActionHandler { get; set; }

    public void UpdateMarchData(UiAllianceBuildingMarchViewModel viewModel)
    {
        // Folds the army away when the row gets another march, so that it doesn't stay open for
        // the wrong one. An update of the same march leaves it as the player set it. On the first
        // call the old id is null, which differs from any id.
        if (m_viewModel?.MarchId != viewModel.MarchId) m_rallyArmy.Collapse(collapse: true, force: true);
        m_viewModel = viewModel;
        bool isOwn = viewModel.IsOwnEntry;
        m_profileImage.Show($"avatar_{viewModel.GetAvatar()}", Theme.Of(isOwn ? Relation.Own : Relation.Ally));
        m_playerName.Value = viewModel.GetPlayerName();
        m_playerName.Color = isOwn ? Theme.Of(Relation.Own) : Theme.Sand100;
        m_workingState.Value = viewModel.GetWorkingStateText();
        m_troopAmount.Value = UiTextTools.FormatTroopAmount(viewModel.GetTroopAmount());
        ShowArmy(viewModel);
        m_actionButton.SceneObject.SetActive(viewModel.CanExecuteAction);
        m_actionButton.Get<ButtonPart>()!.Caption!.Value = viewModel.GetActionButtonText();
        m_actionButton.SetOrder(viewModel.Order);
        m_farmingComponent.UpdateComponent(viewModel.AllianceBuildingId, viewModel.MarchId);
        UpdateTime();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UpdateTime();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The owner's click takes the march away, anyone else's dismisses it. Without a view model
        // the result is false and no order goes out.
        m_actionButton.SetClickCallback(_ => m_viewModel is { } march
            && (march.IsOwnEntry ? ActionHandler.OnMarchLeave(march.MarchId) : ActionHandler.OnMarchDismiss(march.MarchId, march.AllianceBuildingId)));
        m_speedUpButton.SetClickCallback(_ => m_viewModel is { } march && ActionHandler.OnMarchSpeedUp(march.MarchId));
        m_infoButton.SetClickCallback(OnInfoClicked);
    }

    void ShowArmy(UiAllianceBuildingMarchViewModel viewModel)
    {
        // Just the first guardian is shown. A march without one passes "" and twice -1.
        var guardian = viewModel.GetGuardians().FirstOrDefault();
        m_rallyArmy.Initialize(
            viewModel.GetTroops(), isEnemy: false, guardian?.guardianId ?? "", guardian?.level ?? -1, guardian?.evolutionLevel ?? -1);
        // The army may have been collapsed in UpdateMarchData, which doesn't touch the arrow.
        ShowFold();
    }

    void UpdateTime()
    {
        if (m_viewModel == null) return;
        bool isMarching = !m_viewModel.IsArrived;
        m_marchingGroup.SetActive(isMarching);
        m_workingState.SceneObject.SetActive(!isMarching);
        m_speedUpButton.SceneObject.SetActive(isMarching && m_viewModel.IsOwnEntry);
        if (isMarching) m_marchTimeFormatter.RemainingSeconds = m_viewModel.GetRemainingMarchingTime();
        // Asks for an update per second while the countdown runs. The update that finds the march
        // arrived switches to None, which ends them.
        UpdateEventType(isMarching ? UiLogicEventType.OneSecondUpdate : UiLogicEventType.None);
    }

    bool OnInfoClicked(UiButton button)
    {
        m_rallyArmy.ToggleVisibility();
        ShowFold();
        return true;
    }

    void ShowFold() => m_infoSign.Sprite = Art.Of(m_rallyArmy.Collapsed ? Sign.Down : Sign.Up);
}
