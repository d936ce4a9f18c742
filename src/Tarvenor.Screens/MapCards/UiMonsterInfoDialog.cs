/*
 * Copies the answers of MonsterInfoDialogVm into the widgets of the card. OnFirstFrame connects
 * both buttons to the view model and registers for the one-second tick and for monster and stats
 * data. UpdateContent then refreshes only the remaining time on a tick, and the whole card on
 * other updates. The stamina cost also goes into the state model, where RemoveListeners sets it
 * back to 0.
 */
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Prices;
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>The card of a living monster. It offers an attack, or the list of weaker monsters while this one is too strong.</summary>
public sealed class UiMonsterInfoDialog : UiServerDrivenView
{
    [Authored] public UiWorldmapEntityImage m_guardianImage;
    [Authored] public UiButton m_buttonAttack, m_openHuntButton;
    [Authored] public UiTimeFormatter m_time;
    [Authored] public Text m_level, m_recommendedPowerValue, m_problemHint, m_hintContent;
    [Authored] public SceneObject m_outOfRange;

    [Inject] public MonsterInfoDialogVm ViewModel { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Updates can arrive while something other than a monster is selected; the widgets then
        // keep what they show.
        if (SelectionModel.SelectedWmEntityType != WmEntityType.Monster) return;
        m_time.RemainingSeconds = ViewModel.GetDisplayTime();
        // This compares the whole value instead of testing one flag, so an update that combines
        // the tick with MonsterData still refreshes everything.
        if (updateType == OneSecondUpdate) return;

        Data.StateModel.SetRequiredResource(UiResourceType.Stamina, ViewModel.GetStaminaCost());
        UiPriceTag.Show(m_buttonAttack.Get<ButtonPart>()!, UiResourceType.Stamina, ViewModel.GetStaminaCost());
        m_level.Value = ViewModel.GetLevelText();
        m_guardianImage.SetMonsterType(ViewModel.GetMonsterType());
        m_recommendedPowerValue.Value = ViewModel.GetRecommendedPowerText();
        m_hintContent.SceneObject.SetActive(ViewModel.ShouldShowHint(out string hint));
        m_hintContent.Value = hint;
        m_problemHint.SceneObject.SetActive(ViewModel.ShouldShowProblemHintWrapper(out string problem));
        m_problemHint.Value = problem;

        bool isInRange = Data.WmMarchDataProvider.IsValidMarchDistance(SelectionModel.SelectedMapPosition);
        // Range limits only the attack. An attackable monster out of range shows no button, just
        // the notice; one that is too strong keeps its hunt button beside the notice.
        m_buttonAttack.SceneObject.SetActive(ViewModel.ShouldShowAttackButton() && isInRange);
        m_openHuntButton.SceneObject.SetActive(ViewModel.ShouldShowHuntButton());
        m_outOfRange.SetActive(!isInRange);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_buttonAttack.SetClickCallback(_ => ViewModel.HandleAttackButtonClicked());
        m_openHuntButton.SetClickCallback(_ => ViewModel.HandleHuntButtonClicked());
        UpdateEventType(OneSecondUpdate | MonsterData | StatsData);
    }

    protected override void RemoveListeners() => Data.StateModel.SetRequiredResource(UiResourceType.Stamina, 0);
}
