/*
 * Moves a sign along the straight line of a march and lets it appear and vanish with an animation.
 * Initialize picks the colour and the icon; after that the base class updates the progress on
 * every frame and calls UpdateRenderer, which places the sign and hides it out of view. ShowMarker
 * and HideMarker set the state they share and collect callbacks. Both ways finish in End, which
 * calls those who waited for the state that is reached.
 */
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Marches;

/// <summary>The icon that travels in place of a march's figures.</summary>
public sealed class WmMarchMarker : WmMarchBase, IWmMarchMarker
{
    /// <summary>What the sign on the marker tells.</summary>
    public enum MarchMarkerType { Farm, Attack, Spy, GuardianReturn, Trade, Reinforce, NotImplemented, Injured, TradeReturn }

    enum VisibleState { Invisible, Visible, Disappearing, Appearing }

    [Authored] public WmMarchSign m_sign;
    /// <summary>By <see cref="MarchMarkerType"/>.</summary>
    [Authored] public Sign[] m_marchIcons =
        [Sign.Food, Sign.Fight, Sign.Eye, Sign.Back, Sign.Gold, Sign.Shield, Sign.Flag, Sign.Heart, Sign.Gold];

    VisibleState m_visibleState;
    Action? m_markerFullyVisibleCb, m_markerFullyInvisibleCb;

    public MapDataMarch MarchData => MapDataMarch!;
    public bool FullyVisible => m_visibleState == VisibleState.Visible;
    public bool ClosingOrInvisible => m_visibleState is VisibleState.Invisible or VisibleState.Disappearing;

    /// <summary>
    /// Lifts the sign a little above the ribbon and moves it half a tile back on both axes: halfway
    /// from (10, 20) to (14, 20), over a ribbon of height 1, it stands at (11.5, 1.12, 19.5).
    /// </summary>
    protected override Vector3 Offset => new(-0.5f, 0.12f, -0.5f);
    protected override Vector2 PositionOnBeeline => Vector2.Lerp(Beeline.StartPos, Beeline.EndPos, Progress);

    /// <summary>
    /// The order decides: injured troops of the player hide an incoming attack, and that hides the
    /// march's own type. A type without a case gets the flag of NotImplemented.
    /// </summary>
    public static MarchMarkerType ConvertMarchTypeToMarchMarkerType(IWmMarchDataProvider marches, MapDataMarch march)
    {
        if (marches.PlayerMarchAndHasInjuredTroops(march)) return MarchMarkerType.Injured;
        if (march.IsIncomingAttack) return MarchMarkerType.Attack;
        return march.Type switch
        {
            WmMarchType.Occupier or WmMarchType.Farm or WmMarchType.ReturningFarm => MarchMarkerType.Farm,
            WmMarchType.Espionage or WmMarchType.ReturningEspionage => MarchMarkerType.Spy,
            WmMarchType.ReturningGuardian => MarchMarkerType.GuardianReturn,
            WmMarchType.Trade => MarchMarkerType.Trade,
            WmMarchType.ReturningTrade => MarchMarkerType.TradeReturn,
            WmMarchType.RallySupport or WmMarchType.Reinforcement or WmMarchType.ReturningReinforcement or WmMarchType.Construct
                or WmMarchType.ReturningConstruct => MarchMarkerType.Reinforce,
            WmMarchType.MonsterAttack or WmMarchType.Plunder or WmMarchType.RallyAttack or WmMarchType.ReturningArmy
                or WmMarchType.ReturningMonsterAttack or WmMarchType.ReturningRally => MarchMarkerType.Attack,
            _ => MarchMarkerType.NotImplemented,
        };
    }

    public override void Initialize(WmMarchServices services, MapDataMarch march)
    {
        base.Initialize(services, march);
        var relation = WmRelations.Of(services.Marches.GetMarchColorScheme(march));
        m_sign.SetStyle(Theme.OnMap(relation), m_marchIcons[(int)ConvertMarchTypeToMarchMarkerType(services.Marches, march)]);
        // CurrentPosition depends on Progress, which base.Initialize leaves as it was. Without
        // this step the sign would begin at a stale place.
        UpdatePosition();
        m_sign.Initialize(CurrentPosition);
    }

    public void ShowMarker(Action? onFullyVisible)
    {
        m_markerFullyVisibleCb += onFullyVisible;
        // Must leave Visible before the animation ends, or End would return early and the new
        // callback would wait on.
        m_visibleState = VisibleState.Appearing;
        m_sign.m_animation.Show(ShowMarkerInstantly);
    }

    /// <summary>Out of view there is nothing to animate.</summary>
    public void HideMarker(Action? onFullyInvisible)
    {
        m_markerFullyInvisibleCb += onFullyInvisible;
        m_visibleState = VisibleState.Disappearing;
        if (m_sign.IsShown) m_sign.m_animation.Hide(HideMarkerInstantly);
        else HideMarkerInstantly();
    }

    protected override void UpdateRenderer()
    {
        var position = CurrentPosition;
        m_sign.Follow(position);
        m_sign.IsShown = m_visibleState != VisibleState.Invisible && Services.Viewport.IsVisible((int)position.X, (int)position.Z);
        // Ends a disappearance whose marker leaves the view halfway, so that the callbacks need
        // not wait for an animation that nobody sees.
        if (!m_sign.IsShown && m_visibleState == VisibleState.Disappearing) HideMarkerInstantly();
    }

    void ShowMarkerInstantly() => End(VisibleState.Visible, m_markerFullyVisibleCb);
    void HideMarkerInstantly() => End(VisibleState.Invisible, m_markerFullyInvisibleCb);

    /// <summary>Whoever waited for the other end waits no longer.</summary>
    void End(VisibleState state, Action? waiting)
    {
        if (m_visibleState == state) return;
        m_visibleState = state;
        // Cleared before the call, so that a callback may show or hide the marker again without
        // losing what it registers. The parameter still holds the old callbacks.
        m_markerFullyVisibleCb = m_markerFullyInvisibleCb = null;
        waiting?.Invoke();
    }
}
