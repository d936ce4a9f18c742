/*
 * Delays the departure and the arrival of the player's city with two coroutines and a set of
 * flags. Activating the teleport shows the idle effect, and a deactivation that was not cancelled
 * sets the flags that send Remove and Add down the delayed paths. Remove keeps the old city drawn
 * and starts the first second; an Add in that time is parked as pending. When the second is over,
 * the old tile is cleared and the pending arrival begins its own second. Other cities go straight
 * to the base class.
 */
using System.Collections;
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Stages the teleport of the player's city: it stays at its old place for a second after the server has removed it there, and appears
/// at the new one a second after its arrival effect has begun.</summary>
public sealed partial class WmCityView
{
    static readonly WaitSeconds s_waitOneSecond = new(1);

    [Authored] public SceneObject m_teleportModeIdleEffect, m_teleportModeArriveEffect, m_teleportModeLeaveEffect;

    TeleportWaitState m_playerCityTeleportState;
    /// <summary>The tile on which the city is still drawn although it has left.</summary>
    IntVector2? m_oldPlayerCity;
    /// <summary>The tile at which the city was reported while it was still drawn at the old one.</summary>
    IntVector2? m_pendingPlayerCityAdd;
    Routine? m_departure;

    [Flags]
    enum TeleportWaitState : byte { None = 0, WaitForLeave = 1, WaitForArrival = 2, Idle = 4 }

    [Inject] public MapDataActivateTeleportSignal ActivateTeleportSignal { get; set; }
    [Inject] public MapDataDeactivateTeleportSignal DeactivateTeleportSignal { get; set; }
    [Inject] public MapDataTeleportFailedSignal TeleportFailedSignal { get; set; }

    public override void Add(MapDataCity city)
    {
        // With the removal at 0 s and this report at 0.3 s, the tile is parked, the old city goes
        // at 1 s and the new one is drawn at 2 s.
        if (!IsPlayerCity(city) || !IsWaitingFor(TeleportWaitState.WaitForArrival)) base.Add(city);
        else if (m_oldPlayerCity != null) m_pendingPlayerCityAdd = city.Position;
        else AddPlayerCity(city.Position);
    }

    public override void Remove(MapDataCity city)
    {
        if (!IsPlayerCity(city) || !IsWaitingFor(TeleportWaitState.WaitForLeave))
        {
            base.Remove(city);
            return;
        }
        // A city still drawn from an earlier departure is cleared first, because m_oldPlayerCity
        // holds just one tile.
        RemoveOldPlayerCity();
        m_oldPlayerCity = city.Position;
        AddEffectToCity(city.Position, m_teleportModeLeaveEffect);
        // An earlier timer still running would cut this second short.
        StopCoroutine(m_departure);
        m_departure = StartCoroutine(RemoveAfterOneSecond());
    }

    protected override void OnWake()
    {
        base.OnWake();
        ActivateTeleportSignal.AddListener(OnActivateTeleport);
        DeactivateTeleportSignal.AddListener(OnDeactivateTeleport);
        TeleportFailedSignal.AddListener(EndTeleport);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // The stopped coroutines can no longer finish their work, so the old tile is cleared
        // directly below and the pending one is dropped.
        StopAllCoroutines();
        RemoveOldPlayerCity();
        EndTeleport();
        m_pendingPlayerCityAdd = null;
        m_teleportModeLeaveEffect.SetActive(false);
        m_teleportModeArriveEffect.SetActive(false);
    }

    protected override void OnDestroyed()
    {
        ActivateTeleportSignal.RemoveListener(OnActivateTeleport);
        DeactivateTeleportSignal.RemoveListener(OnDeactivateTeleport);
        TeleportFailedSignal.RemoveListener(EndTeleport);
        base.OnDestroyed();
    }

    bool IsPlayerCity(MapDataCity city) => city.Id == CityDataProvider.PlayerCityId;
    bool IsWaitingFor(TeleportWaitState state) => (m_playerCityTeleportState & state) != 0;

    void OnActivateTeleport()
    {
        m_playerCityTeleportState = TeleportWaitState.Idle;
        AddEffectToCity(CityDataProvider.PlayerCityPosition, m_teleportModeIdleEffect);
    }

    void OnDeactivateTeleport(bool canceled)
    {
        EndTeleport();
        if (canceled || !IsActiveAndEnabled) return;
        m_playerCityTeleportState = TeleportWaitState.WaitForArrival;
        // WaitForLeave is added only if a city is found at the player's position; without it a
        // Remove takes effect at once.
        if (Find(CityDataProvider.PlayerCityPosition) != null) m_playerCityTeleportState |= TeleportWaitState.WaitForLeave;
    }

    void EndTeleport()
    {
        m_playerCityTeleportState = TeleportWaitState.None;
        m_teleportModeIdleEffect.SetActive(false);
    }

    void AddPlayerCity(IntVector2 tile)
    {
        AddEffectToCity(tile, m_teleportModeArriveEffect);
        StartCoroutine(AddAfterOneSecond(tile));
    }

    IEnumerator RemoveAfterOneSecond()
    {
        yield return s_waitOneSecond;
        m_playerCityTeleportState &= ~TeleportWaitState.WaitForLeave;
        RemoveOldPlayerCity();
        if (m_pendingPlayerCityAdd is { } tile) AddPlayerCity(tile);
        m_pendingPlayerCityAdd = null;
    }

    IEnumerator AddAfterOneSecond(IntVector2 tile)
    {
        yield return s_waitOneSecond;
        // The city is looked up again because it may have gone during the wait; then nothing is
        // drawn.
        if (Find(tile) is { } city) base.Add(city);
        // Clears both waits but keeps Idle, in case teleport mode was switched on again during the
        // second.
        m_playerCityTeleportState &= TeleportWaitState.Idle;
    }

    /// <summary>A city that has taken the tile in the meantime is drawn in its place.</summary>
    void RemoveOldPlayerCity()
    {
        if (m_oldPlayerCity is not { } tile) return;
        m_oldPlayerCity = null;
        RemovePointOfInterest(tile);
        ReleaseDecorations(tile);
        // The player's own city is skipped here, because the arrival path draws it.
        if (Find(tile) is { } successor && !IsPlayerCity(successor)) base.Add(successor);
    }

    /// <summary>Restarts the effect.</summary>
    void AddEffectToCity(IntVector2 tile, SceneObject effect)
    {
        if (!GetRenderPosition(tile, out var position)) return;
        effect.SetActive(false);
        effect.Transform.LocalPosition = position;
        effect.SetActive(true);
    }
}
