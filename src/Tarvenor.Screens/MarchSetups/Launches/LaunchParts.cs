/*
 * Puts scene objects together and wires them into components by setting fields in the Add
 * callbacks. Bar is the way in: it builds the warning banner, the info button and the start
 * button, and then calls Behaviours for the launch behaviours and the mapping that finds one by
 * march type. Behaviours calls RallyQuestion in turn, because the rally behaviour holds a
 * reference to that window. No march is started here; that is left to the components.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Mappings;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Screens.MarchSetups.Stats;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Ui.Screens.MarchSetups.Armies.UiMarchSetupViewModel.UiMarchSetupType;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>Builds the foot of the march setup, and the question when a rally sets out.</summary>
static class LaunchParts
{
    public static UiMarchSetupLaunchBar Bar(SceneObject column, SceneObject screen)
    {
        var block = column.Column(name: "Launch");
        var warning = block.Banner("symbol/warning", Theme.Warning, "");
        var foot = block.Line(name: "Foot");
        var info = foot.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        var start = Start(foot);
        return block.Add<UiMarchSetupLaunchBar>(bar =>
        {
            bar.m_marchNotRecommended = warning;
            // The banner was made with an empty title, so the bar gets the title itself to write
            // the warning into.
            bar.m_marchNotRecommendedWarning = warning.Get<BannerPart>()!.Title;
            bar.m_marchNotRecommendedScaler = warning.Pulse();
            bar.m_infoButton = info;
            bar.m_startButton = start;
            bar.m_launchBehaviourMapping = Behaviours(block, screen);
        });
    }

    static UiMarchSetupStartButton Start(SceneObject foot)
    {
        // The empty price is needed: the next step reaches for look.Price! and counts on a price
        // label being there, even one without text.
        var look = foot.Button(ButtonKind.Green, " ", Sign.Clock, price: "", height: Theme.PriceButton);
        // The label's parent takes the stamina group, so that both stand side by side in the
        // button.
        var second = look.Price!.Transform.Parent!.SceneObject;
        var stamina = second.Line(Theme.Tight, name: "Stamina");
        stamina.Glyph("resource/m_stamina", Theme.Sign);
        var amount = stamina.Text("", Theme.Value, name: "Amount");
        look.SceneObject.Flexible();
        return look.Add<UiMarchSetupStartButton>(button =>
        {
            button.m_button = look.Add<UiButton>();
            button.m_look = look;
            button.m_staminaGroup = stamina;
            button.m_stamina = amount;
        });
    }

    static UiMappingMarchTypeToLaunchBehaviour Behaviours(SceneObject block, SceneObject screen)
    {
        var (attack, farming, garrison, monster) = (block.Add<MarchSetupLaunchBehaviourAttack>(), block.Add<MarchSetupLaunchBehaviourFarming>(),
            block.Add<MarchSetupLaunchBehaviourGarrison>(), block.Add<MarchSetupLaunchBehaviourMonster>());
        var (work, reinforcement) = (block.Add<MarchSetupLaunchBehaviourConstruction>(), block.Add<MarchSetupLaunchBehaviourReinforcement>());
        // The question window is built under the screen and not under the block, which keeps it
        // out of the bar's layout.
        var rally = block.Add<MarchSetupLaunchBehaviourRally>(behaviour => behaviour.m_initRallyMessageBox = RallyQuestion(screen));
        return block.Add<UiMappingMarchTypeToLaunchBehaviour>(m =>
        {
            m.m_keyList =
            [
                Attack, Farming, AllianceBuildingFarming, AllianceBuildingGarrison, ThroneWarsLocationGarrison, Monster, AllianceBuildingConstruction,
                AllianceBuildingDestruct, AllianceBuildingRepair, Reinforcement, RallyPvE, RallyPvP, RallyAllianceBuilding, RallyThroneWarsLocationAttack,
            ];
            // Goes with m_keyList by position, so both lists need the same length and order, 14
            // entries now. The ninth key, AllianceBuildingRepair, meets the third work. March
            // types that launch alike share one behaviour instance.
            m.m_valList = [attack, farming, farming, garrison, garrison, monster, work, work, work, reinforcement, rally, rally, rally, rally];
        });
    }

    static UiInitRallyMessageBox RallyQuestion(SceneObject screen)
    {
        var window = screen.Box("Rally start");
        window.Add<Canvas>();
        // Hidden from the start, so the question stays out of sight until it is opened.
        window.SetActive(false);
        var animator = window.OpensAndCloses<UiOverlay>();
        var panel = window.QuestionPanel(UiTextTools.Localize("base.setuparmy.rally_delay_head"));
        panel.Content.Lines(UiTextTools.Localize("base.setuparmy.rally_delay_text"), Theme.Quiet, align: Align.UpperCenter);
        var options = panel.Content.Shares(Theme.Button, name: "Delays");
        // Just one row is built here. The list receives it as m_entry, next to the text keys for
        // the delays.
        var row = options.Row<Button>(Theme.Row56, "Delay");
        row.SceneObject.Share().Add<UiButton>();
        var label = row.SceneObject.Text("", Theme.Value, Align.MiddleCenter, "Duration");
        label.SceneObject.Flexible();
        var entry = row.Add<UiRallyStartDelayOption>(option => option.m_durationLabel = label);
        var list = options.Add<UiRallyStartDelayOptionsList>(l =>
        {
            l.m_entry = entry;
            // Delays and text keys go together by position. RallyWork.Delays therefore has to hold
            // four values in the order of the keys, and a delay added there needs its text key
            // here.
            l.m_secondsLocaMapping = new UiMappingSecondsToLocaKey
            {
                m_keyList = [.. RallyWork.Delays],
                m_valList = ["base.setuparmy.rally_delay_5", "base.setuparmy.rally_delay_15", "base.setuparmy.rally_delay_60",
                    "base.setuparmy.rally_delay_480"],
            };
        });
        var foot = panel.Content.Shares(Theme.PriceButton, name: "Foot");
        var cancel = foot.Button(ButtonKind.DarkBlue, UiTextTools.Localize("base.ui.CANCEL"), height: Theme.PriceButton).SceneObject.Share();
        string start = UiTextTools.Localize("base.setuparmy.start_rally_attack");
        var attack = foot.Button(ButtonKind.Red, start, height: Theme.PriceButton).SceneObject.Share();
        // Both start buttons carry the same text, but this one also shows a stamina price. The
        // empty price creates the label that the costs component is given below.
        var hunt = foot.Button(ButtonKind.Red, start, price: "", height: Theme.PriceButton, glyph: "resource/m_stamina");
        hunt.Add<UiStaminaActionButton>(costs =>
        {
            costs.m_costs = hunt.Price!;
            // The costs component gets the label for the number and, separately, the object around
            // it as the display.
            costs.m_costDisplay = [hunt.Price!.Transform.Parent!.SceneObject];
        });
        return window.Add<UiInitRallyMessageBox>(box =>
        {
            box.m_openCloseAnimator = animator;
            box.m_startDelayList = list;
            // Share comes this late for the hunt button because the steps above still need its
            // Price. For cancel and attack only the shared scene object was kept.
            box.m_staminaButton = hunt.SceneObject.Share().Add<UiButton>();
            box.m_attackButton = attack.Add<UiButton>();
            box.m_cancelButton = cancel.Add<UiButton>();
        });
    }
}
