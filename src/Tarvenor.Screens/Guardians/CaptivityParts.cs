/*
 * Builds object trees in code and hands the parts that matter later to a component on the root of
 * each tree, through its fields. CapturedPanel, SacrificedPanel and CaptivePanel each add a panel
 * to a column, while CaptiveQuestion adds a hidden window to the screen. The window has to be
 * built before CaptivePanel is called, because that panel stores the overlay it is given. Person,
 * Timer and FootButton make the rows and buttons that these methods have in common. Nothing here
 * reads a guardian: fixed captions are localized while building, and the other texts start empty.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Builds the panels about captive and sacrificed guardians. Each shows itself only for a guardian that it concerns.</summary>
static class CaptivityParts
{
    /// <summary>
    /// Sets both the height of the timer row and the size of the price icon in the confirmation, so
    /// a change affects the two together.
    /// </summary>
    const float ICON = 40;

    /// <summary>The panel about the player's own guardian while it is captive.</summary>
    public static UiGuardianCapturedInfo CapturedPanel(this SceneObject column)
    {
        var panel = column.Card(Theme.Accents["Hostile"]);
        var (name, profile) = Person(panel, "base.guardians.held_by");
        var description = panel.Lines("", Theme.Quiet, most: 3, name: "Description");
        // The boosted sign is discarded here. Timer has already switched it off and no field of
        // this component receives it, so it stays hidden in this panel.
        var (timer, title, time, _) = Timer(panel);
        var rescue = FootButton(panel.Shares(Theme.FootButton, name: "Foot"), ButtonKind.Red, "base.guardians.rescue").Get<UiButton>()!;
        // The callback only stores references, so each part must have been created before this
        // statement.
        return panel.Add<UiGuardianCapturedInfo>(info =>
        {
            info.m_captor = name;
            info.m_openProfileBtn = profile;
            info.m_timer = timer;
            info.m_description = description;
            info.m_timerTitle = title;
            info.m_timeUntilRelease = time;
            info.m_marchAndRescueBtn = rescue;
        });
    }

    /// <summary>The panel about the player's own guardian after a sacrifice.</summary>
    public static UiGuardianSacrificedInfo SacrificedPanel(this SceneObject column)
    {
        var panel = column.Card(Theme.Accents["Energy"]);
        panel.Lines(UiTextTools.Localize("base.guardians.sacrificed_state_info"), Theme.Quiet, most: 4);
        // The row itself and the boosted sign are not needed. This title never changes, so it is
        // set on the next line instead of being handed to the component as in the other two
        // panels.
        var (_, title, time, _) = Timer(panel);
        title.Value = UiTextTools.Localize("base.label.time_left");
        var resurrect = FootButton(panel.Shares(Theme.FootButton, name: "Foot"), ButtonKind.Yellow, "base.guardians.resurrect").Get<UiButton>()!;
        return panel.Add<UiGuardianSacrificedInfo>(info => (info.m_resurrectTimer, info.m_resurrectBtn) = (time, resurrect));
    }

    /// <summary>The panel about another player's guardian in the player's cage.</summary>
    public static UiEnemyGuardianCapturedInfo CaptivePanel(this SceneObject column, UiGuardianActionConfirmationOverlay confirmation)
    {
        var panel = column.Column(name: "Captive");
        var (owner, profile) = Person(panel, "base.label.owner");
        var (timer, title, time, boosted) = Timer(panel);
        // Created after the timer here but before it in CapturedPanel, so the two panels differ in
        // the order of their children.
        var description = panel.Lines("", Theme.Quiet, most: 4, name: "Description");
        var foot = panel.Shares(Theme.FootButton, name: "Foot");
        var free = FootButton(foot, ButtonKind.Green, "base.guardians.set_free").Get<UiButton>()!;
        var sacrifice = FootButton(foot, ButtonKind.Red, "base.guardians.sacrifice").Get<UiButton>()!;
        return panel.Add<UiEnemyGuardianCapturedInfo>(info =>
        {
            info.m_owner = owner;
            info.m_profileButton = profile;
            // This is the whole timer row, not just the clock sign, so the component can address
            // the sign and both texts as one object.
            info.m_hourGlass = timer;
            info.m_timerTitle = title;
            info.m_timer = time;
            info.m_boostedFlag = boosted;
            info.m_description = description;
            info.m_setFreeButton = free;
            info.m_sacrificeButton = sacrifice;
            info.m_confirmationOverlay = confirmation;
        });
    }

    /// <summary>The confirmation before a release or a sacrifice. Add it to the screen's own object.</summary>
    public static UiGuardianActionConfirmationOverlay CaptiveQuestion(this SceneObject screen)
    {
        var window = screen.Box("Question about a guardian");
        // Switched off before the contents are added, so the window stays out of sight until
        // something activates it.
        window.SetActive(false);
        var animator = window.OpensAndCloses<UiOverlay>();
        var panel = window.QuestionPanel("", closable: false);
        var text = panel.Content.Lines("", Theme.Quiet, align: Align.UpperCenter, name: "Text");
        // The row is handed over as m_itemArea besides the icon and the amount in it, so that a
        // question without a price can drop both at once.
        var price = panel.Content.Line(align: Align.MiddleCenter, name: "Price");
        var item = price.GameIcon(ICON);
        var cost = price.Text("", Theme.Value, name: "Amount");
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        var cancel = FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL").Get<UiButton>()!;
        var more = FootButton(foot, ButtonKind.LightBlue, "base.label.buy_more").Get<UiButton>()!;
        // Kept as the ButtonPart, without the Get of the two buttons above, because m_actionButton
        // is given the whole part. FootButton has added a UiButton to it all the same.
        var action = FootButton(foot, ButtonKind.Green, "base.ui.OK");
        panel.FlashesWhenMissed(cancel, more, action);
        return window.Add<UiGuardianActionConfirmationOverlay>(overlay =>
        {
            overlay.m_openCloseAnimator = animator;
            overlay.m_headline = panel.Title;
            overlay.m_infoText = text;
            overlay.m_itemArea = price;
            overlay.m_item = item;
            overlay.m_cost = cost;
            overlay.m_cancelButton = cancel;
            overlay.m_buyButton = more;
            overlay.m_actionButton = action;
        });
    }

    /// <summary>A player's name with the button that opens the profile.</summary>
    static (Text Name, UiOpenPlayerProfileButton Profile) Person(SceneObject panel, string roleKey)
    {
        var line = panel.Line(name: "Player");
        var (_, name) = line.Pair(UiTextTools.Localize(roleKey), "", Theme.Label, Theme.Heading);
        // Pair puts the name in a container of its own. Stretching that container, not the text,
        // gives it the spare width and moves the profile button to the end of the line.
        name.Transform.Parent!.SceneObject.Flexible();
        var button = line.Tool(Sign.Player, ButtonKind.LightBlue).Add<UiButton>();
        // The profile component sits on the same object as the button that it refers to.
        return (name, button.SceneObject.Add<UiOpenPlayerProfileButton>(profile => profile.m_button = button));
    }

    /// <summary>
    /// Returns the row with its texts empty and the boosted sign inactive. A caller that wants the
    /// sign must pass it on to something that can switch it on.
    /// </summary>
    static (SceneObject Line, Text Title, Text Time, SceneObject Boosted) Timer(SceneObject panel)
    {
        var line = panel.Line(Theme.Tight, name: "Timer").Sized(height: ICON);
        line.Sign(Sign.Clock, Theme.Gold400);
        var title = line.Text("", Theme.Body, name: "Title");
        title.SceneObject.Flexible();
        var boosted = line.Sign(Sign.Lotus, Theme.Sky, Theme.SmallSign).SceneObject;
        boosted.SetActive(false);
        // The time text is created only here, after the clock, title and boosted sign, which makes
        // it the last child of the row. Moving its creation up would change the layout.
        return (line, title, line.Text("", Theme.Value, Align.MiddleRight, "Time"), boosted);
    }

    /// <summary>
    /// Returns the part and not the UiButton, so that a caller can keep either. The UiButton is
    /// added before returning, which is what lets callers use Get with a null-forgiving operator.
    /// </summary>
    static ButtonPart FootButton(SceneObject foot, ButtonKind kind, string key)
    {
        var look = foot.Button(kind, UiTextTools.Localize(key), height: Theme.FootButton);
        look.SceneObject.Share();
        look.Add<UiButton>();
        return look;
    }
}
