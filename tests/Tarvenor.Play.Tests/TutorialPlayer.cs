using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Orders;
using Tarvenor.Injection;
using Tarvenor.Server.Services.Troops;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Ui.Screens.Tutorials;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>A simulated player who follows only the tutorial: clicks where the arrow points, or anywhere if there is none.</summary>
public sealed class TutorialPlayer(PlayRig play)
{
    /// <summary>What does the same as the control below the arrow, and catches the eye first.</summary>
    static readonly Dictionary<string, Func<PlayRig, EngineObject>> s_obvious = new()
    {
        ["TUTO_STEP_CHOOSE_FARM"] = static play => play.Seen<UiBuildingOffer>().m_buyButton,
        ["TUTO_STEP_TRAIN_CHOOSE"] = static play => play.Seen<UiTierCategoryList>().GetTroopEntryByTroopId(UiTroopId.TROOP_T1_RANGED)!,
        ["TUTO_STEP_BARRACKS_CHOOSE"] = static play => play.Seen<UiTierCategoryList>().GetTroopEntryByTroopId(UiTroopId.TROOP_T1_RANGED)!,
        ["TUTO_STEP_SUMMON_VISIT_PIT"] =
            static play => play.Seen<UiGuardianQuickSelection>().GetGuardianByName("MONSTER_ASSASSIN_CROCODILE")!.m_canSummonButton,
        ["TUTO_STEP_CRAFTING_PLAN"] = static play => play.Rig.FindAll<Button>().FindAll(b => b.Name == "Open Button" && b.SceneObject.ActiveInHierarchy)[1],
    };

    public TutorialModel Model => play.Get<TutorialModel>();
    public TutorialView View => play.Rig.FindAll<TutorialView>().Single();
    public string Step => Model.GetCurrentStep()?.id ?? "over";

    /// <summary>True to click beside the arrow and press Escape first, and then to click twice. These inputs must have no effect.</summary>
    public bool IsClumsy { get; init; }
    /// <summary>True to click the obvious control instead of the one below the arrow, where there is one.</summary>
    public bool TakesTheObvious { get; init; }

    /// <summary>Performs the action that the step requires.</summary>
    public void Follow()
    {
        string step = Step;
        bool points = Model.GetCurrentStep()!.systemActions.Exists(action => action.action.StartsWith("SystemHighlight"));
        play.Until(() => Step != step || (points ? View.m_tutorialIndicator.IsSeen : View.m_touchNotifier.IsActiveAndEnabled), $"told what to do in {step}");
        play.Run(1);
        if (Step != step) return;
        if (Model.GetCurrentStep()!.systemActions.Exists(action => action.action == "SystemShowCharacterDialog")) AssertSpeakerIsSeen();
        if (TakesTheObvious && s_obvious.TryGetValue(step, out var find)) play.Rig.Click(find(play));
        else if (TakesTheObvious && step == "TUTO_STEP_TRAIN_START") Train(12);
        else if (View.m_tutorialIndicator.IsSeen && IsClumsy && View.m_clickCatcher.IsHighlighting && !View.m_touchNotifier.IsActiveAndEnabled)
        {
            play.Rig.DoubleClick(new Vector2(60, Screen.Height - 40));          // the player's portrait
            play.Rig.Key(Key.Escape);
            play.Run(0.5);
            Assert.Equal(step, Step);
            play.Rig.DoubleClick(BelowArrow());
        }
        else if (View.m_tutorialIndicator.IsSeen) play.Rig.Click(BelowArrow());
        else play.Rig.Click(new Vector2(Screen.Width / 2, Screen.Height / 3));
        play.Until(() => Step != step, $"finished with {step}");
    }

    /// <summary>Gives an order that never reaches the server. The onboarding then requires a new login.</summary>
    public void LoseOrder()
    {
        var (view, service) = (View, (TutorialService)play.Get<ITutorialService>());
        play.LoseNext("clientBlockTrigger");
        play.Get<OrderSender>().Send(new("test"), service, () => service.BlockTriggered(Model.CurrentBlock!.id));
        play.Until(() => !view.Exists() && Context.Root != null, "logged out, and on the way back");
        play.PlayUntilCity();
    }

    public void AssertSpeakerIsSeen()
    {
        Assert.True(play.Sees(View.m_tutorialDialogText.Value));
        Assert.InRange(TestRig.PointOf(View.m_tutorialDialogText).X, 0, Screen.Width);
    }

    /// <summary>Without a click on the button.</summary>
    void Train(int amount)
    {
        play.Rig.Click(play.Seen<UiTroopInfoBarracks>().m_amountSlider.Field);
        play.Rig.Type($"{amount}");
        play.Rig.Key(Key.Enter);
        play.Until(() => play.Ask(world => world.Table<TroopRow>().All.Any(troops => troops.Training?.Amount == amount)), "training them");
    }

    /// <summary>Returns a point just below the arrow's tip, for any rotation.</summary>
    public Vector2 BelowArrow()
    {
        var arrow = View.m_tutorialIndicator;
        return Rects.WorldToScreen(arrow.m_rectTransform.ToWorld(new(0, -arrow.m_amplitude / 2, 0)), camera: null);
    }
}
