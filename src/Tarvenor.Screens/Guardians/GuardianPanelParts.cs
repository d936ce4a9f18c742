/*
 * Builds the panels about one guardian, each from parts that are created first and then stored in
 * the fields of a component, which the method returns. No guardian is read here: names, levels and
 * values start empty, and icons start with a default picture. GuardianStat supplies the rows with
 * a number, and Swelling supplies the animations that draw attention to a change, also for the
 * cards in ModifierParts. The methods share only constants, so they can be called in any order and
 * combined freely in a column.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.GuardianStages;
using Tarvenor.Ui.Widgets.Animations;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Loops;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Builds the panels about the selected guardian, each for a column of any width from 360.</summary>
static class GuardianPanelParts
{
    /// <summary>
    /// Each size is used for an icon and for the height of the row that holds it, so the icon fills
    /// its row.
    /// </summary>
    const float TYPE_ICON = 72, MATERIAL = 56;

    /// <summary>Name, type and power. The screen sets which guardian the view shows.</summary>
    public static UiSelectedGuardianBasicInfoView BasicInfo(this SceneObject column)
    {
        var panel = column.Column(Theme.Tight, name: "Basic info");
        var head = panel.Line(name: "Head").Sized(height: TYPE_ICON);
        var picture = head.Icon("guardiantype/Healer", TYPE_ICON);
        var texts = head.Column(0, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Subtitle, name: "Name");
        var type = texts.Text("", Theme.Strong, name: "Type");
        var info = head.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        var power = panel.GuardianStat(UiTextTools.Localize("base.label.power"), "symbol/power");
        // The value swells only after FLIGHT_SECONDS have passed, because Swelling puts a waiting
        // step of that length before the movement.
        power.m_optionalEmphasizeAnimationController = power.m_value.SceneObject.Swelling(CelebrationParts.FLIGHT_SECONDS);
        return panel.Add<UiSelectedGuardianBasicInfoView>(view =>
        {
            view.m_typeImage = picture;
            view.m_guardianName = name;
            view.m_guardianType = type;
            view.m_qualityColor = panel.GuardianColor(type);
            view.m_power = power;
            view.m_optionalInfoButton = info;
        });
    }

    /// <summary>The selected guardian's power.</summary>
    public static UiSelectedGuardianPower PowerPanel(this SceneObject column)
    {
        var stat = column.GuardianStat(UiTextTools.Localize("base.label.power"), "symbol/power");
        // The component is added to the stat row itself and refers back to it, so no panel is
        // needed around the single row.
        return stat.Add<UiSelectedGuardianPower>(panel => panel.m_power = stat);
    }

    /// <summary>Level, stars and experience, with the button to the items that give more.</summary>
    public static UiSelectedGuardianProgress LevelPanel(this SceneObject column, bool hasBoost = true)
    {
        var panel = column.Column(Theme.Tight, name: "Level");
        var line = panel.Line(Theme.Tight, name: "Levels");
        var badge = line.Icon("guardiantype/badge_common", 32);
        var level = line.Text("", Theme.Heading, name: "Level");
        var stars = line.Stars();
        // An empty box without a size of its own takes the spare width and pushes the text for the
        // next level to the right edge.
        line.Box("Space").Sized(0, 0).Flexible();
        var next = line.Text("", Theme.Quiet, Align.MiddleRight, "Next level");
        var bar = panel.Bar(0, Theme.Turquoise400);
        var view = panel.Add<UiSelectedGuardianProgress>(progress =>
        {
            progress.m_levelImage = badge;
            progress.m_xpLevel = level;
            progress.m_guardianEvolution = stars;
            progress.m_nextLevel = next;
            progress.m_xpProgress = bar;
            // Without an argument the delay is 0, so this animation has no waiting step.
            progress.m_nextLevelAnimation = level.SceneObject.Swelling();
        });
        // The view is complete for a panel without a boost at this point. Its m_boostXpButton and
        // m_boostButtonAnimation are then left unset, so code that uses them must allow for that.
        if (!hasBoost) return view;
        var boost = panel.Button(ButtonKind.Yellow, UiTextTools.Localize("base.guardians.boost_xp"));
        boost.SceneObject.Name = "Boost";
        view.m_boostXpButton = boost.Add<UiButton>();
        // The animation is added disabled, so the button stands still until something enables it.
        view.m_boostButtonAnimation = boost.Add<UiScaleAnim>(a => (a.m_strength, a.m_speed, a.Enabled) = (new(0.02f), new(0.5f), false));
        return view;
    }

    /// <summary>Power, damage and protection, for games without crafting.</summary>
    public static UiSelectedGuardianStats StatsPanel(this SceneObject column)
    {
        // Builds four rows, with siege damage as the last. The captions and icons are fixed here,
        // and the values start empty.
        var panel = column.Column(0, name: "Stats");
        var power = panel.GuardianStat(UiTextTools.Localize("base.label.power"), "symbol/power");
        var damage = panel.GuardianStat(UiTextTools.Localize("base.label.attack"), "modifier/MODIFIER_TROOP_FIELD_DAMAGE");
        var protection = panel.GuardianStat(UiTextTools.Localize("base.label.defense"), "modifier/MODIFIER_TROOP_DEFENSE");
        var siege = panel.GuardianStat(UiTextTools.Localize("base.troops.siege"), "modifier/MODIFIER_TROOP_SIEGE_DAMAGE");
        // The four stats have the same type, so a swapped pair would still compile and show
        // numbers under the wrong captions. Keep both sides in the same order.
        return panel.Add<UiSelectedGuardianStats>(stats =>
            (stats.m_power, stats.m_fieldDamage, stats.m_protection, stats.m_siegeDamage) = (power, damage, protection, siege));
    }

    /// <summary>The level that the selected guardian would reach with more experience.</summary>
    public static UiGuardianXpGainPreview ExperiencePreview(this SceneObject column)
    {
        var panel = column.Column(Theme.Tight, name: "Preview");
        var line = panel.Line(Theme.Tight, name: "Levels");
        var badge = line.Icon("guardiantype/badge_common", 32);
        var level = line.Text("", Theme.Heading, name: "Level");
        // The level text itself takes the spare width, where LevelPanel needs an empty box because
        // stars follow its level.
        level.SceneObject.Flexible();
        var next = line.Text("", Theme.Quiet, Align.MiddleRight, "Next level");
        var bar = panel.Bar(0, Theme.Turquoise400);
        return panel.Add<UiGuardianXpGainPreview>(preview =>
        {
            preview.m_levelImage = badge;
            preview.m_xpLevel = level;
            preview.m_nextLevel = next;
            preview.m_xpProgress = bar;
        });
    }

    /// <summary>A small portrait with name and type beside it.</summary>
    public static UiSelectedGuardianBaseInfo PortraitHead(this SceneObject column, float picture)
    {
        // The parameter sets the height of the row and both sides of the portrait: with 64, the
        // row is 64 high and the portrait 64 by 64.
        var head = column.Line(name: "About").Sized(height: picture);
        var portrait = head.Box("Portrait").Sized(picture, picture).GuardianPortrait(new(picture));
        var texts = head.Column(0, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Subtitle, name: "Name");
        var type = texts.Text("", Theme.Strong.In(Theme.Mist400), name: "Type");
        return head.Add<UiSelectedGuardianBaseInfo>(info => (info.m_portrait, info.m_guardianName, info.m_guardianType) = (portrait, name, type));
    }

    /// <summary>The material for the next star.</summary>
    public static UiSelectedGuardianProgressResource MaterialPanel(this SceneObject column)
    {
        var panel = column.Column(Theme.Tight, name: "Material");
        // Holds the present stars, the arrow and the stars to come. The whole row goes to
        // m_evolutions, so it can be addressed apart from the amount below it.
        var evolutions = panel.Line(Theme.Tight, name: "Stars");
        var start = evolutions.Stars();
        // Groups the arrow with the stars that follow it, so that they form one child beside the
        // present stars.
        var after = evolutions.Line(Theme.Tight, name: "After");
        after.Sign(Sign.Next, Theme.Mist400, Theme.SmallSign);
        var end = after.Stars(20);
        var line = panel.Line(name: "Amount").Sized(height: MATERIAL);
        var icon = line.GameIcon(MATERIAL, UiIcon.DataType.GuardianMaterial);
        var texts = line.Column(0, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Small, name: "Name");
        var bar = texts.Bar(0, Theme.Accents["Epic"]);
        var hint = panel.Lines("", Theme.Small, most: 3, name: "Hint");
        return panel.Add<UiSelectedGuardianProgressResource>(progress =>
        {
            progress.m_evolutions = evolutions;
            progress.m_startEvolution = start;
            progress.m_endEvolution = end;
            progress.m_itemSlot = icon;
            progress.m_materialName = name;
            progress.m_progress = bar;
            progress.m_hint = hint;
        });
    }

    /// <summary>An invitation to summon a guardian that the player does not have yet.</summary>
    public static UiGuardianNotSummonedInfo SummonTeaser(this SceneObject column)
    {
        var card = column.Card();
        // Relies on Card putting a Plate on the object that it returns. The component gets this
        // plate as its frame.
        var frame = card.Get<Plate>()!;
        var description = card.Lines("", Theme.Value, align: Align.UpperCenter, name: "Invitation");
        return card.Add<UiGuardianNotSummonedInfo>(info => (info.m_frame, info.m_description) = (frame, description));
    }

    /// <summary>The guardian's roles, and the button for its next step.</summary>
    public static UiSelectedGuardianBaseInfoWithMaterial ActionPanel(this SceneObject column)
    {
        var panel = column.Column(Theme.Tight, name: "Next step");
        panel.Section(UiTextTools.Localize("base.guardians.good_at"));
        var purposes = panel.Purposes();
        // The line is handed over whole as m_currentCityGuardianMsg, so the crown and the text can
        // be shown or hidden together.
        var watches = panel.Line(Theme.Tight, name: "City guardian");
        watches.Sign(Sign.Crown, Theme.Gold400, Theme.SmallSign);
        watches.Text(UiTextTools.Localize("base.guardians.is_city_guardian"), Theme.Strong.In(Theme.Positive));
        // The four buttons below go into this one foot and are left active. Nothing here chooses
        // between them, so the component receives the foot as well as each button.
        var foot = panel.Shares(Theme.FootButton, name: "Foot");
        return panel.Add<UiSelectedGuardianBaseInfoWithMaterial>(view =>
        {
            view.m_guardianPurposeList = purposes;
            view.m_currentCityGuardianMsg = watches;
            view.m_buttons = foot;
            // The buttons are created inside the callback, and the order of these four statements
            // is their order in the foot.
            view.m_getMoreButton = FootButton(foot, ButtonKind.LightBlue, "base.label.buy_more");
            view.m_huntButton = FootButton(foot, ButtonKind.LightBlue, "base.label.hunt");
            view.m_summonButton = FootButton(foot, ButtonKind.Green, "base.label.summon");
            view.m_evolveButton = FootButton(foot, ButtonKind.Green, "base.label.evolve");
        });
    }

    /// <summary>A row with one number of a guardian.</summary>
    public static UiGuardianStat GuardianStat(this SceneObject column, string name, string icon)
    {
        // The value starts empty. Only the value text is handed to the component, so the caption
        // and the icon stay as they are given here.
        var row = column.Stat(name, "", icon);
        return row.Add<UiGuardianStat>(stat => stat.m_value = row.Value);
    }

    /// <summary>Scales a text or an icon up for a moment.</summary>
    /// <param name="delay">Seconds before the animation starts.</param>
    public static UiAnimationController Swelling(this SceneObject thing, float delay = 0)
    {
        const float seconds = 0.3f, largest = 1.4f;
        // A positive delay adds a first step that changes neither position nor transparency and so
        // only lets time pass. With 0 or less it is left out. A delay of 0.5 gives two steps that
        // last 0.5 + 0.3 = 0.8 seconds together.
        if (delay > 0) thing.Add<UiAnimationConfig>(a => (a.m_isStep, a.m_duration, a.m_usePosition, a.m_useAlpha) = (true, delay, false, false));
        thing.Add<UiAnimationConfig>(a =>
        {
            (a.m_duration, a.m_usePosition, a.m_useAlpha) = (seconds, false, false);
            // The scale starts at 1, reaches 1.4 halfway and returns to 1, so the object ends at
            // its normal size. Over 0.3 seconds the peak comes after 0.15 seconds.
            a.m_scale = new(new(0, 1), new(0.5f, largest), new(1, 1));
        });
        // The steps are not passed to the controller. They are only placed on the same object
        // before it, with the waiting step ahead of the movement.
        return thing.Add<UiAnimationController>();
    }

    /// <summary>
    /// Returns the UiButton directly, unlike the method of the same name in CaptivityParts, which
    /// returns the ButtonPart.
    /// </summary>
    static UiButton FootButton(SceneObject foot, ButtonKind kind, string key)
    {
        var look = foot.Button(kind, UiTextTools.Localize(key), height: Theme.FootButton);
        look.SceneObject.Share();
        return look.Add<UiButton>();
    }
}
