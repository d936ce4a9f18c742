/*
 * Builds the hero area at the top of a report and hands the finished views to the fields of
 * UiReport. AddOverviews creates the picture and then the overviews, which share one column and
 * start hidden. Overview makes the headline and message they have in common, and Battle, Spy and
 * Monster add further lines and styles. The texts that depend on the report are left empty here,
 * because the views fill them in UpdateContent.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// <summary>Builds the picture and the headlines at the top of a report.</summary>
static class OverviewParts
{
    /// <summary>
    /// The picture keeps a ratio of 504 to 184, so a height of 152 gives a width of about 416.
    /// HEIGHT is a float, so the division does not cut off the fraction.
    /// </summary>
    const float HEIGHT = 152, PICTURE = HEIGHT * 504 / 184;

    static readonly UiStyleSelector.Styles s_headline =
        new(new UiGraphicStyle { Color = Theme.Gold400 }, Disabled: new UiGraphicStyle { Color = Theme.Negative });
    /// <summary>
    /// UiReportTypeBattle.GetStyle picks among these: a lost phase is Disabled, a skipped one
    /// Selected, and other results use the default.
    /// </summary>
    static readonly UiStyleSelector.Styles s_phase = new(
        new UiGraphicStyle { Color = Theme.Positive }, Selected: new UiGraphicStyle { Color = Theme.Mist400 },
            Disabled: new UiGraphicStyle { Color = Theme.Negative });

    public static void AddOverviews(this UiReport report, SceneObject content)
    {
        var hero = content.Hero(null, Theme.Gold700, HEIGHT);
        // The texts go into the hero column, but the picture needs the frame around it.
        // UiReportOverviewImage switches this frame, so column and picture disappear together.
        var frame = hero.Transform.Parent!.SceneObject;
        report.m_overviewImage = content.Add<UiReportOverviewImage>(image => (image.m_frame, image.m_target) = (frame, Picture(frame)));
        report.m_overviewFarming = hero.Overview<UiReportTypeFarming>();
        report.m_overviewBattle = Battle(hero);
        report.m_overviewRallyCancelled = WithSubject(hero.Overview<UiReportTypeRallyCancelled>());
        report.m_overviewSpy = Spy(hero);
        report.m_overviewMonster = Monster(hero);
        report.m_overviewGuardian = hero.Overview<UiReportTypeGuardian>();
        // Outcome attaches its selector to the headline, so the overview must exist before the
        // switcher can be made.
        report.m_overviewGuardian.m_styleSwitcher = Outcome(report.m_overviewGuardian);
        report.m_overviewAllianceBuilding = hero.Overview<UiReportTypeAllianceBuilding>(isLong: true);
        report.m_overviewReward = WithSubject(hero.Overview<UiReportOverview>());
    }

    /// <summary>On the right, behind the frame's other content. Its edge fades into the dark background.</summary>
    static UiAsyncImage Picture(SceneObject frame)
    {
        var place = frame.Box("Picture");
        place.Rect!.Hang(new(1, 0), Vector2.One, new(1, 0.5f), Vector2.Zero, new(PICTURE, 0));
        // The hero column is already in the frame, and later siblings are drawn over earlier ones,
        // so the picture has to move to the start.
        place.Transform.SiblingIndex = 0;
        var picture = place.Add<Image>(i => i.PointerTarget = false);
        place.Box("Fade").Plate(Looks.HeroFade);
        return place.Add<UiAsyncImage>(i => i.m_image = picture);
    }

    /// <summary>A headline above the report's own text.</summary>
    static T Overview<T>(this SceneObject hero, bool isLong = false) where T : UiReportOverview, new()
    {
        var column = hero.Column(0, name: typeof(T).Name);
        // The overviews share the hero column and would stack up if they were visible from the
        // start.
        column.SetActive(false);
        var headline = isLong ? column.Lines("", Theme.Subtitle, name: "Headline") : column.Text("", Theme.Title, name: "Headline");
        // The message becomes the first element of m_mailValues, and Monster relies on that
        // position.
        var message = Value(column.Lines("", Theme.Small, name: "Message"), UiMailValue.DataType.Message);
        return column.Add<T>(overview => (overview.m_headline, overview.m_mailValues) = (headline, [message]));
    }

    static UiMailValue Value(Text text, UiMailValue.DataType type) => text.Add<UiMailValue>(value => value.m_dataType = type);

    /// <summary>
    /// Binds the headline to the report's subject, for overviews whose class does not set a
    /// headline itself. The new value is appended, so the message stays at index 0.
    /// </summary>
    static T WithSubject<T>(T overview) where T : UiReportOverview
    {
        overview.m_mailValues = [.. overview.m_mailValues, Value(overview.m_headline, UiMailValue.DataType.Subject)];
        return overview;
    }

    /// <summary>
    /// Lets a view change the headline's colour through one flag: Disabled on the switcher replaces
    /// gold with the negative colour.
    /// </summary>
    static UiStyleSwitcher Outcome(UiReportOverview overview)
    {
        var selector = Selector(overview.m_headline, s_headline);
        return overview.Add<UiStyleSwitcher>(s => s.m_selectors = [selector]);
    }

    static UiStyleSelector Selector(Text text, UiStyleSelector.Styles styles) =>
        text.Add<UiStyleSelector>(s => (s.m_target, s.m_styles) = (text.Skin(), styles));

    static UiReportTypeBattle Battle(SceneObject hero)
    {
        var overview = hero.Overview<UiReportTypeBattle>();
        overview.m_styleSwitcher = Outcome(overview);
        // Both phases lie in one object, so UiReportTypeBattle can hide them with a single call.
        var phases = overview.m_battlePhases = overview.SceneObject.Line(name: "Phases");
        (overview.m_resultSiege, overview.m_siegeStyle) = Phase(phases, "phase_siege");
        (overview.m_resultField, overview.m_fieldStyle) = Phase(phases, "phase_field");
        return overview;
    }

    static (Text, UiStyleSelector) Phase(SceneObject phases, string key)
    {
        // The label is fixed here, while the result stays empty until UiReportTypeBattle fills it
        // and sets its style through the returned selector.
        var result = Fact(phases, ReportTexts.Get(key));
        return (result, Selector(result, s_phase));
    }

    /// <summary>Long words are not cut but extend over the picture, whose left part is empty.</summary>
    static Text Fact(SceneObject parent, string label)
    {
        var line = parent.Line(Theme.Tight, name: "Fact");
        var caption = line.Text(label, Theme.Small, name: "Label");
        var value = line.Text("", Theme.Strong, name: "Value");
        caption.Get<LayoutElement>()!.MinWidth = value.Get<LayoutElement>()!.MinWidth = -1;
        return value;
    }

    static UiReportTypeSpy Spy(SceneObject hero)
    {
        var overview = hero.Overview<UiReportTypeSpy>();
        overview.m_style = Outcome(overview);
        overview.m_spyStatus = overview.SceneObject.Text("", Theme.Strong, name: "Status");
        // UiReportTypeSpy hides this line through the parent of the value text. If the value were
        // nested differently, that call would switch another object.
        overview.m_accuracy = Fact(overview.SceneObject, UiTextTools.Localize("base.label.spy_accuracy"));
        return overview;
    }

    static UiReportTypeMonster Monster(SceneObject hero)
    {
        var overview = hero.Overview<UiReportTypeMonster>();
        overview.m_style = Outcome(overview);
        // Index 0 is the message that Overview has created. UiReportTypeMonster shows either this
        // one or the text for a first kill, never both.
        overview.m_genericMonsterMessageText = overview.m_mailValues[0].SceneObject;
        overview.m_monsterFirstKillText = overview.SceneObject.Lines("", Theme.Small, 3, name: "First victory");
        return overview;
    }
}
