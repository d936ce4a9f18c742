/*
 * Builds the card that the events page, the details dialog and the tier celebration share.
 * EventCard creates the visible parts first, from the banner and headline to the timer, the tier
 * markers and the bar, and then adds a UiContinuousEvent and hands them to it. Texts start empty,
 * because UiContinuousEvent.Initialize fills them once an event is known. The styles are static
 * and shared by the cards, while FadingBanner and EventTimer are public so that other cards can
 * use them too.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Loops;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

/// <summary>Builds the card of a continuous event.</summary>
static class ContinuousEventParts
{
    /// <summary>
    /// PICTURE is the banner's height; its width follows from the ratio in FadingBanner.
    /// </summary>
    const float HEIGHT = 232, PICTURE = 112, MARKERS = 48, CHECK = 24;

    /// <summary>A background in the colour that a banner's picture fades into.</summary>
    public static readonly Look Face =
        new(Looks.Fill(Theme.Radius, Theme.Mix(Theme.Night900, Theme.Night700, 0.5f)), Looks.Edge(Theme.Radius, 1.5f, Theme.Line.Faded(0.43f)));

    /// <summary>
    /// UiContinuousEvent.StyleOf picks among these: an alliance event takes Selected, a global one
    /// Disabled, and other types the first style. Disabled is therefore just a third colour here,
    /// not a locked state.
    /// </summary>
    static readonly UiStyleSelector.Styles s_category = new(
        new UiTextStyle { Color = Theme.Of(Relation.Own) },
        Selected: new UiTextStyle { Color = Theme.Of(Relation.Ally) },
        Disabled: new UiTextStyle { Color = Theme.Warning });
    /// <summary>
    /// Disabled marks a tier whose required points are not reached yet.
    /// </summary>
    static readonly UiStyleSelector.Styles s_tier = new(AmountStyles.Plain, Disabled: new UiTextStyle { Color = Theme.Mist400 });
    static readonly UiTextStyle s_short = new() { Color = Theme.Warning };

    /// <param name="hasTime">False for the result of an event that has ended.</param>
    public static UiContinuousEvent EventCard(this SceneObject parent, bool opensDetails, bool hasTime = true)
    {
        var card = parent.Box("Event").Sized(height: HEIGHT);
        // The plate catches the pointer only when the card can be clicked.
        card.Plate(Face, stopsPointer: opensDetails);
        var picture = card.BannerPicture();
        var content = card.Column(Theme.Tight, new(Theme.Gap + Theme.Tight, Theme.Gap + Theme.Tight, Theme.Gap, Theme.Gap), "Content");
        var head = content.Line(Theme.Tight, name: "Head");
        var category = head.Text("", Theme.Strong, name: "Kind");
        category.Get<LayoutElement>()!.MinWidth = -1;
        var clock = head.Sign(Sign.Clock, Theme.Gold400, Theme.SmallSign).SceneObject;
        var timer = head.EventTimer();
        // Hiding the timer does more than save room: UiContinuousEvent.UpdateTimer returns early
        // while the timer's object is inactive, so such a card never signals the event's end.
        clock.SetActive(hasTime);
        timer.SceneObject.SetActive(hasTime);
        var name = content.Text("", Theme.Subtitle, name: "Name");
        content.Space();
        var markers = Markers(content);
        var progress = content.ProgressBar(UiGenericProgressBar.ProgressAppearanceType.Load);
        // Without a button the field stays null, and UiContinuousEvent then sets no click
        // callback.
        var button = opensDetails ? Clickable(card) : null;
        return card.Add<UiContinuousEvent>(e =>
        {
            e.m_imageTarget = picture;
            e.m_eventCategory = category;
            e.m_eventTypeStyler = Styled(category, s_category);
            e.m_eventName = name;
            e.m_timer = timer;
            // Found on the timer's own object, where EventTimer has added it.
            e.m_optionalScaleAnim = timer.Get<UiScaleAnim>();
            e.m_progress = progress;
            e.m_markers = markers;
            e.m_backgroundButton = button;
        });
    }

    /// <summary>The event's picture in the upper right corner.</summary>
    static UiAsyncImage BannerPicture(this SceneObject card)
    {
        // Moves the banner 2 units in from the corner, so that it starts inside the card's edge,
        // which is 1.5 wide.
        const float edge = 2;
        var frame = card.Box("Banner");
        var (image, _) = frame.FadingBanner(PICTURE, Vector2.One, new(-edge, -edge));
        return frame.Add<UiAsyncImage>(i => i.m_image = image);
    }

    /// <summary>Fills the frame with a banner that fades into the card, and gives it the banner's proportions.</summary>
    /// <param name="corner">The point of the card at which the same point of the frame hangs.</param>
    public static (Image Picture, Plate Fade) FadingBanner(this SceneObject frame, float height, Vector2 corner, Vector2 offset)
    {
        // The width is 8/3 of the height: a height of 112 gives a width of about 298.7.
        const float ratio = 512f / 192;
        frame.Rect!.Hang(corner, corner, corner, offset, new(ratio * height, height));
        // The picture is created before the fade, so the fade follows it among the frame's
        // children.
        return (frame.Box("Picture").Add<Image>(i => i.PointerTarget = false), frame.Box("Fade").Plate(Looks.HeroFade));
    }

    /// <summary>The remaining time. Near the end it is shown as a warning and pulses.</summary>
    public static UiTimeFormatter EventTimer(this SceneObject line, TextKind? kind = null)
    {
        var text = line.Text("", kind ?? Theme.Value, Align.MiddleRight, "Time");
        text.Get<LayoutElement>()!.MinWidth = -1;
        // The pulse starts switched off; UiContinuousEvent.UpdateTimer enables it when little time
        // is left.
        text.Add<UiScaleAnim>(a => (a.m_strength, a.Enabled) = (new(0.05f), false));
        return text.Add<UiTimeFormatter>(t =>
        {
            t.m_valueA = text;
            t.m_valueStyleRegular = t.m_unitStyleRegular = AmountStyles.Plain;
            t.m_valueStyleHighlight = t.m_unitStyleHighlight = s_short;
        });
    }

    /// <summary>
    /// Only one tier column is built here and given to the list as m_entry. EventOverlayScene sets
    /// the duration of the check mark on that same object.
    /// </summary>
    static UiContinuousEventTierMarkerList Markers(SceneObject content)
    {
        var line = content.Shares(MARKERS, 0, "Tiers");
        var tier = line.Column(0, name: "Tier").Share();
        var head = tier.Line(4, align: Align.MiddleRight, name: "Head");
        var mark = head.Sign(Sign.Check, Theme.Positive, CHECK);
        var name = head.Text("", Theme.Strong, Align.MiddleRight, "Name");
        var points = tier.Text("", Theme.Strong, Align.MiddleRight, "Points");
        var entry = tier.Add<UiContinuouEventTierMarkerEntry>(e =>
        {
            e.m_tierText = name;
            e.m_tierTextStyler = Styled(name, s_tier);
            e.m_requiredPoints = points;
            e.m_pointsValueStyler = Styled(points, s_tier);
            e.m_optionalCheckMark = mark;
        });
        return line.Add<UiContinuousEventTierMarkerList>(l => l.m_entry = entry);
    }

    /// <summary>
    /// Puts the styler on the text's own object; a later SetType call chooses which of the styles
    /// applies.
    /// </summary>
    static UiStyleSelector Styled(Text text, UiStyleSelector.Styles styles) => text.Add<UiStyleSelector>(s => (s.m_target, s.m_styles) = (text.Skin(), styles));

    static UiButton Clickable(SceneObject card)
    {
        card.Add<Button>();
        return card.Add<UiButton>();
    }
}
