/*
 * Turns the data of the selected monster into finished texts, numbers and yes-or-no answers for
 * its card, and carries out the card's two buttons. Nothing is kept here: each getter asks the
 * monster data provider anew. One answer, CanAttackMonster, decides both pairs: the attack button
 * goes with the general hint, the hunt button with the hint about the level that is needed.
 */
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>Decides what the card of the selected monster shows and does.</summary>
public sealed class MonsterInfoDialogVm
{
    const string HINT_MONSTER_LEVEL_TOO_HIGH = "base.monsters.problem_monster_level_too_high_content", HINT_MONSTER_GENERIC = "base.monsters.hint_content";

    [Inject] public IMonsterDataProvider MonsterDataProvider { get; set; }
    [Inject] public UiStateModel StateModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiSetupArmySignal UiSetupArmySignal { get; set; }

    public long GetDisplayTime() => MonsterDataProvider.GetRemainingDuration();
    public string GetLevelText() => UiTextTools.Fill("base.label.level_x", MonsterDataProvider.GetLevel());
    public string GetMonsterType() => MonsterDataProvider.GetMonsterType();
    public int GetStaminaCost() => MonsterDataProvider.GetAttackStaminaCosts();

    public string GetRecommendedPowerText() =>
        UiTextTools.FormatValueWithDigitGrouping(MonsterDataProvider.GetRecommendedMarchPowerForMonster(MonsterDataProvider.GetLevel()), asIncrement: false);

    public bool ShouldShowAttackButton() => MonsterDataProvider.CanAttackMonster();
    public bool ShouldShowHuntButton() => !ShouldShowAttackButton();

    /// <summary>
    /// The out text is set on both paths, so a caller can write it to its label without looking at
    /// the result, and an old hint is cleared.
    /// </summary>
    public bool ShouldShowHint(out string text)
    {
        text = ShouldShowAttackButton() ? UiTextTools.AddHintPrefix(UiTextTools.Localize(HINT_MONSTER_GENERIC)) : "";
        return text != "";
    }

    public bool ShouldShowProblemHintWrapper(out string text)
    {
        text = ShouldShowHuntButton()
            ? UiTextTools.AddHintPrefix(UiTextTools.Fill(HINT_MONSTER_LEVEL_TOO_HIGH, MonsterDataProvider.GetAttackRequiredMinLevel()))
            : "";
        return text != "";
    }

    public bool HandleAttackButtonClicked()
    {
        // No amount is passed here. The card registers the cost beforehand through
        // SetRequiredResource.
        if (!StateModel.IsAffordable(UiResourceType.Stamina))
        {
            MessageBoxTools.ShowMissingStamina();
            return false;
        }
        // The kind of march is selected before the signal goes out, so that whoever handles the
        // signal finds it in the selection model.
        SelectionModel.SelectPlainMarch();
        UiSetupArmySignal.Dispatch();
        return true;
    }

    public bool HandleHuntButtonClicked()
    {
        SelectionModel.SelectedWatchtowerMode = WmEntityType.Monster;
        DialogType.Watchtower.OpenDialog(closeOthers: true);
        return true;
    }
}
