/*
 * Builds the objects of the news banner and wires them together. Build creates a place on the
 * screen and a banner in it, then adds the components in an order that lets each one refer to
 * those made before. One animator is shared by the dismiss component, the notification and the
 * manager, so that they act on the same banner. Motion holds its clips, which Move makes from the
 * curves of Way.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Banners;

/// <summary>Builds the banner that reports what happened. It slides in from above and leaves to the right.</summary>
sealed class NotificationBuilder : IHudPiece
{
    const float SECONDS = 0.25f, ABOVE = 48, ASIDE = 160;

    /// <summary>
    /// The four clips are: hidden above, sliding in, at rest, sliding out. The first puts the
    /// banner back to x 0 and y 48, since the last leaves it at x 160.
    /// </summary>
    static AnimatorController Motion { get; } = Fades.Between("News",
        Move(0, (0, 0), (ABOVE, ABOVE), (0, 0)), Move(SECONDS, (0, 1), (ABOVE, 0), (0, 0)),
        Move(0, (1, 1), (0, 0), (0, 0)), Move(SECONDS, (1, 0), (0, 0), (0, ASIDE)));

    public HudSlot Slot => HudSlot.OverBars;
    public int Order => 10;

    public void AddTo(SceneObject parent) => Build(parent);

    public static UiNotificationManager Build(SceneObject screen)
    {
        var place = screen.Box("News");
        place.Add<CanvasGroup>();
        var placement = place.Add<UiNotificationPlacement>();
        // The icon and the blank texts stand here only until UiNotification.SetNotification shows
        // a payload.
        var banner = place.Banner("symbol/info", Theme.Gold400, " ", " ");
        banner.Rect!.Stretch();
        banner.Add<EmptyGraphic>();
        banner.Add<Button>();
        var button = banner.Add<UiButton>();
        var close = banner.Tool(Sign.Close).Add<UiButton>();
        var animator = banner.OpensAndCloses<UiOpenCloseAnimator>(way: Motion);
        banner.Add<UiNotificationDismiss>(d => d.m_animator = animator);
        var notification = banner.Add<UiNotification>(n =>
        {
            n.m_look = banner.Get<BannerPart>()!;
            n.m_animator = animator;
            n.m_closeButton = close;
        });
        return place.Add<UiNotificationManager>(m =>
        {
            m.m_notification = notification;
            m.m_notificationOpenCloseAnimator = animator;
            m.m_button = button;
            m.m_placement = placement;
        });
    }

    /// <summary>
    /// X and Y have a track each, and each track keeps the other coordinate, so neither undoes the
    /// other's change.
    /// </summary>
    static AnimationClip Move(float seconds, (float From, float To) alpha, (float From, float To) up, (float From, float To) right) =>
        new AnimationClip("News", seconds)
            .Track<CanvasGroup>("", Way(seconds, alpha), static (group, value) => group.Alpha = value)
            .Track<SceneObject>("", Way(seconds, up), static (o, value) => o.Rect!.AnchoredPosition = o.Rect.AnchoredPosition with { Y = value })
            .Track<SceneObject>("", Way(seconds, right), static (o, value) => o.Rect!.AnchoredPosition = o.Rect.AnchoredPosition with { X = value });

    /// <summary>
    /// Without a duration there is nothing to ease: the value is To from the start, and From is
    /// ignored.
    /// </summary>
    static Curve Way(float seconds, (float From, float To) way) => seconds > 0 ? Curve.EaseInOut(0, way.From, seconds, way.To) : Curve.Constant(way.To);
}
