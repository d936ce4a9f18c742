/*
 * Assembles the celebration overlay and the timed steps that its controller plays. Celebration
 * creates the views, hands them to the controller, and only then calls AddSteps, because the steps
 * bind to that controller and fade the result block. The overlay starts inactive and the result
 * transparent, so nothing shows before the sequence runs. Near its end, power and skills fly to
 * their counterparts in the dialog, with the Flights box as their temporary parent.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Animations;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Tweens;
using Controller = Tarvenor.Ui.Screens.GuardianStages.UiGuardianEvolutionAnimationController;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Builds what is shown over the stage after a guardian was summoned, has evolved or gained levels.</summary>
static class CelebrationParts
{
    const float COLUMN = 448, SKILLS = 560, STAR = 56, ICON = 40, BUTTON = 304, TOP_BAR_SECONDS = 0.25f;

    /// <summary>The seconds that a row needs to fly to its counterpart in the dialog.</summary>
    internal const float FLIGHT_SECONDS = 0.35f;

    /// <param name="bonuses">The parent of the cards to which new bonuses fly.</param>
    /// <param name="powerInDialog">The target to which the power flies.</param>
    public static Controller Celebration(this SceneObject screen, GuardianEvolutionCutsceneDirector director, SceneObject bonuses, UiGuardianStat powerInDialog)
    {
        var home = screen.Box("Celebration");
        var overlay = home.Box("Overlay");
        overlay.Add<EmptyGraphic>();            // nothing behind it can be clicked
        // Created after the overlay and outside the result, so rows in flight lie above both and
        // do not fade out with the result.
        var flights = home.Box("Flights");
        var result = overlay.Box("Result");
        // Starts transparent; the second step fades it in and the one with FlyToSimilar fades it
        // out.
        var fade = result.Add<CanvasGroup>(g => g.Alpha = 0);
        var (headline, name) = Headline(result);
        var growth = Column(result, "Growth", 0, COLUMN);
        var starBlock = growth.Line(align: Align.MiddleCenter, name: "Stars").Sized(height: STAR);
        var stars = starBlock.Stars(STAR);
        AddNewStar(stars);
        var (levelBlock, level) = Levels(growth);
        var power = growth.GuardianStat(UiTextTools.Localize("base.label.power"), "symbol/power");
        // Counts in the same text that shows the power, so the animated number needs no label of
        // its own.
        power.m_optionalNumberCounterAnimation = power.Add<UiNumberCounterAnimation>(c => c.m_text = power.m_value);
        power.m_optionalFlyToAnimationController = Flight(power.SceneObject);
        power.m_canvasGroup = power.Add<CanvasGroup>();
        // Pairs the power shown here with the one in the dialog, which is the target of its
        // flight.
        var stats = power.Add<UiSelectedGuardianStatsAnimated>(s => (s.m_power, s.m_useDeprecatedMembers, s.m_flyToTemporaryParent) =
            (new(power, powerInDialog), false, flights));
        var skillBlock = Column(result, "Skills", 1, SKILLS);
        var skills = Skills(skillBlock, bonuses, flights);
        // Both buttons get the same place at the bottom, so only one should be visible at a time.
        // The controller receives the objects of both to switch between them.
        var (skip, goOn) = (Button(overlay, ButtonKind.DarkBlue, "base.guardians.celebration_skip"),
            Button(overlay, ButtonKind.Green, "base.guardians.celebration_continue"));
        // Hides the overlay alone. The controller, its steps and the flights hang on the outer box
        // and stay active.
        overlay.SetActive(false);

        var steps = home.Box("Steps");
        var bar = home.Add<UiFloatTween>(t => t.m_durationSec = TOP_BAR_SECONDS);
        var controller = home.Add<Controller>(c =>
        {
            c.m_optionalAnimationListObject = steps;
            c.m_topBarShowTween = bar;
            c.m_guardianEvolutionCutsceneDirector = director;
            c.m_congratsOverlay = overlay;
            c.m_result = fade;
            c.m_tempFlyParent = flights;
            (c.m_messageText, c.m_guardianName, c.m_qualityColor) = (headline, name, result.GuardianColor(name));
            (c.m_starBlock, c.m_guardianEvolution) = (starBlock, stars);
            c.m_skillBlock = skillBlock;
            (c.m_levelBlock, c.m_animatedLevel) = (levelBlock, level);
            (c.m_animatedStats, c.m_animatedModifierList) = (stats, skills);
            (c.m_skipButtonParent, c.m_skipButton) = (skip.SceneObject, skip);
            (c.m_continueButtonParent, c.m_continueButton) = (goOn.SceneObject, goOn);
        });
        // Has to follow the creation of the controller, because each step with a call binds to it.
        AddSteps(steps, controller, result);
        return controller;
    }

    /// <summary>Adds the steps in the order in which they are played.</summary>
    static void AddSteps(SceneObject steps, Controller controller, SceneObject result)
    {
        // Leaves 3.6 seconds for the guardian's own animation while the result is still
        // transparent. The name is set here, before the fade makes it visible.
        Step(3.6f, c =>
        {
            c.SetGuardianName();
            c.PlayGuardianAnimation();
        });
        // Has no call and only fades: the curve runs from 0 at the start of the step to 1 at its
        // end.
        Step(0.3f, null, fade: Curve.Linear(0, 0, 1, 1));
        Step(0.6f, c => c.UpgradeGuardian());
        Step(1.1f, c => c.PlayGuardianStatsAnimation());
        Step(1.2f, c => c.PlayGuardianSkillAnimation());
        // The sequence stops here until the user acts. The steps up to this one last 3.6 + 0.3 +
        // 0.6 + 1.1 + 1.2 + 0.1 = 6.9 seconds.
        Step(0.1f, c => c.SetButtonToContinue(), waits: true);
        // Lasts 0.4 seconds, slightly longer than FLIGHT_SECONDS, so a flight of 0.35 seconds that
        // starts with the step lands before it ends.
        Step(0.4f, c => c.FlyToSimilar(), fade: Curve.Linear(0, 1, 1, 0));
        // Resets the skill rows only after the fade, when the change can no longer be seen.
        Step(0.1f, c => c.ResetGuardianSkillAnimation());

        // Adds one config to the shared steps object, so the order of the calls above is the order
        // of play. Position and scale are switched off for each step; alpha and event are used
        // only if a fade or a call is given.
        void Step(float seconds, Action<Controller>? call, Curve? fade = null, bool waits = false) => steps.Add<UiAnimationConfig>(a =>
        {
            a.m_isStep = true;
            a.m_duration = seconds;
            a.m_waitForUserActionWhenFinished = waits;
            a.m_usePosition = a.m_useScale = false;
            a.m_useAlpha = fade != null;
            if (fade != null) (a.m_alpha, a.m_optionalTargetGameObject) = (fade, result);
            a.m_useEvent = call != null;
            if (call != null) a.m_event.Bind(controller, call);
        });
    }

    static (Text Headline, Text Name) Headline(SceneObject result)
    {
        const float top = 72, width = 960, height = 120;
        var block = result.Column(0, name: "Headline");
        // Offsets count upwards from the anchor at the top edge, so the negative value puts the
        // block 72 below it.
        block.Rect!.Hang(new(0.5f, 1), new(0.5f, 1), new(0.5f, 1), new(0, -top), new(width, height));
        block.Plate(Looks.Stage);
        return (block.Text("", Theme.Title, Align.MiddleCenter, "Headline"), block.Text("", Theme.Subtitle, Align.MiddleCenter, "Name"));
    }

    /// <summary>A column at the left (0) or right (1) edge of the screen.</summary>
    static SceneObject Column(SceneObject result, string name, float side, float width)
    {
        var anchor = new Vector2(side, 0.5f);
        var column = result.Column(padding: new(Theme.Gap), name: name);
        column.Plate(Looks.Panel);
        // The factor 1 - 2 * side turns the padding inwards: side 0 gives +Pad at the left edge
        // and side 1 gives -Pad at the right.
        column.Rect!.Hang(anchor, anchor, anchor, new(Theme.Pad * (1 - 2 * side), 0), new(width, 0));
        // The fitter takes the height from the contents, which is why it is 0 above. The width is
        // left free of it, so the given one holds.
        column.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        return column;
    }

    /// <summary>Adds a large star that shrinks into its place in the row.</summary>
    static void AddNewStar(UiGuardianEvolution stars)
    {
        // The star starts at 4 * 56 = 224 units and shrinks to 56 within 0.45 seconds while it
        // fades in.
        const float seconds = 0.45f, largest = 4;
        var star = stars.SceneObject.Sign(Sign.Star, Theme.Gold400, STAR).SceneObject;
        star.Rect!.Hang(new(0, 0.5f), new(0, 0.5f), new(0, 0.5f), Vector2.Zero, new(STAR));
        star.SetActive(false);
        // The animation sits on a holder of its own, outside the layout, so it takes no place
        // among the stars and works on the hidden star as its target.
        var animation = stars.SceneObject.Box("New star").Free();
        animation.Add<UiAnimationConfig>(a =>
        {
            (a.m_duration, a.m_usePosition, a.m_optionalTargetGameObject) = (seconds, false, star);
            (a.m_scale, a.m_alpha) = (Curve.EaseInOut(0, largest, 1, 1), Curve.Linear(0, 0, 1, 1));
        });
        // The evolution view gets both the star's rectangle and its animation, because position is
        // not part of the animation.
        stars.m_optionalNewStar = star.Rect;
        stars.m_optionalNewStarAnimationController = animation.Add<UiAnimationController>();
    }

    /// <summary>
    /// Lays out the level before, an arrow and the level after in one line. Both badges begin with
    /// the same common picture, and the view receives the images along with the texts.
    /// </summary>
    static (SceneObject Block, UiSelectedGuardianLevelAnimated View) Levels(SceneObject column)
    {
        var line = column.Line(Theme.Tight, align: Align.MiddleCenter, name: "Levels").Sized(height: STAR);
        var firstBadge = line.Icon("guardiantype/badge_common", ICON);
        var first = line.Text("", Theme.Subtitle, name: "Before");
        line.Sign(Sign.Next, Theme.Gold400);
        var secondBadge = line.Icon("guardiantype/badge_common", ICON);
        var second = line.Text("", Theme.Subtitle, name: "After");
        return (line, line.Add<UiSelectedGuardianLevelAnimated>(v =>
            (v.m_previousLevelImage, v.m_previousLevel, v.m_currentLevelImage, v.m_currentLevel) = (firstBadge, first, secondBadge, second)));
    }

    /// <summary>
    /// Builds a single row and hands it to the list as its entry. New bonuses fly from here to the
    /// cards under the bonuses object, with flights as the parent on the way.
    /// </summary>
    static UiGuardianModifierListAnimated Skills(SceneObject column, SceneObject bonuses, SceneObject flights)
    {
        var rows = column.Column(Theme.Tight, name: "Rows");
        var card = rows.EntryRow<UiSkillTabModifierEntry>(Theme.Row72);
        var row = card.SceneObject;
        var icon = row.GameIcon(ICON, UiIcon.DataType.Modifier);
        var texts = row.Column(0, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Strong, name: "Name");
        var kind = texts.Text("", Theme.Label, name: "Kind");
        var end = row.Column(0, name: "End");
        var isNew = end.Text(UiTextTools.Localize("base.label.new"), Theme.Strong.In(Theme.Gold400), Align.MiddleRight, "New");
        var value = end.Text("", Theme.Value.In(Theme.Positive), Align.MiddleRight, "Value");
        // One group serves both as the entry's darkener and as the target of the fade-in, so the
        // two act on the same alpha and must not be changed independently.
        var group = row.Add<CanvasGroup>();
        // Reuses the button if the row already has one and adds one only if it is missing.
        card.m_button = row.Get<UiButton>() ?? row.Add<UiButton>();
        (card.m_wrapper, card.m_emptySlot, card.m_disabledDarkener) = (texts, row.Box("Empty").Free(), group);
        (card.m_icon, card.m_name, card.m_value, card.m_descriptionText) = (icon, name, value, kind);
        var counter = row.Add<UiNumberCounterAnimation>(c => c.m_text = value);
        var (fadeIn, flight) = (FadeIn(row), Flight(row));
        row.Add<UiModifierEntryAnimation>(a =>
        {
            a.m_baseSkillTabModifierEntry = card;
            a.m_numberCounterAnimation = counter;
            a.m_fadeInAnimationController = fadeIn;
            a.m_flyToAnimationController = flight;
            a.m_fadeInCanvasGroup = group;
            a.m_newLabel = isNew.SceneObject;
        });
        return rows.Add<UiGuardianModifierListAnimated>(list => (list.m_entry, list.m_flyToParent, list.m_flyToTemporaryParent) = (card, bonuses, flights));
    }

    /// <summary>
    /// Builds the fade-in on a holder outside the row's layout, so it does not shift the icon and
    /// texts.
    /// </summary>
    static UiAnimationController FadeIn(SceneObject row)
    {
        var holder = row.Box("Fade in").Free();
        holder.Add<UiAnimationConfig>(a =>
        {
            (a.m_duration, a.m_alpha, a.m_usePosition, a.m_useScale) = (0.35f, Curve.Linear(0, 0, 1, 1), false, false);
            // The row is named as the target because the config sits on the holder.
            a.m_optionalTargetGameObject = row;
        });
        return holder.Add<UiAnimationController>();
    }

    /// <summary>Animates a clone of the row. The controller clones its own object, so it is added to the row itself.</summary>
    static UiAnimationController Flight(SceneObject row)
    {
        var holder = row.Box("Flight").Free();
        holder.Add<UiAnimationConfig>(a => a.m_duration = FLIGHT_SECONDS);
        // Links the controller on the row to the config on the holder. With the config apart, the
        // row's own object carries no animation settings.
        return row.Add<UiAnimationController>(c => c.m_optionalAnimationListObject = holder);
    }

    /// <summary>
    /// Takes a text key and not a finished caption. The anchors put each button at the middle of
    /// the bottom edge, raised by the padding.
    /// </summary>
    static UiButton Button(SceneObject overlay, ButtonKind kind, string key)
    {
        var button = overlay.Button(kind, UiTextTools.Localize(key), height: Theme.FootButton);
        button.SceneObject.Rect!.Hang(new(0.5f, 0), new(0.5f, 0), new(0.5f, 0), new(0, Theme.Pad), new(BUTTON, Theme.FootButton));
        return button.Add<UiButton>();
    }
}
