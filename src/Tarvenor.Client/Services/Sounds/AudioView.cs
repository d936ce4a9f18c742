/*
 * Connects game and interface signals to `GameSounds`. `OnWake` adds one handler per signal and
 * `OnDestroyed` removes them. Most handlers translate their signal directly into a sound, but
 * building changes are first filtered by `SoundOf`, and changes of incoming marches are compared
 * with `m_knownAttacks`, the only state kept between signals.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Cities;
using Tarvenor.Model.Mails;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Reports;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Services.Sounds;

/// <summary>Plays sounds for events in the city, for attacks, for mail and reports, and for opening and closing screens.</summary>
public sealed class AudioView : View
{
    /// <summary>
    /// Keys of the hostile marches found at the last change. Keys that have disappeared are
    /// dropped, so the set does not grow with past attacks.
    /// </summary>
    readonly HashSet<long> m_knownAttacks = [];

    [Inject] public MessageModelUnreadIncreasedSignal UnreadMailCountIncreased { get; set; }
    [Inject] public ReportsModelUnreadIncreasedSignal UnreadReportCountIncreased { get; set; }
    [Inject] public PlayerCityShieldChangedSignal ShieldChanged { get; set; }
    [Inject] public BuildingStateChangedSignal BuildingStateChanged { get; set; }
    [Inject] public VisitorShipArrivedSignal VisitorShipArrived { get; set; }
    [Inject] public IncomingReportsModel IncomingMarches { get; set; }
    [Inject] public IncomingReportsModelChangedSignal IncomingMarchesChanged { get; set; }
    [Inject] public UiMailDeletedSignal MailDeleted { get; set; }
    [Inject] public UiOpenedDialogChangedSignal OpenedDialogChanged { get; set; }
    [Inject] public UiOverlayOpenedSignal OverlayOpened { get; set; }
    [Inject] public UiOverlayClosedSignal OverlayClosed { get; set; }

    protected override void OnWake()
    {
        base.OnWake();
        // The injected signals must be set by this point. A handler added here also needs its
        // counterpart in `OnDestroyed`.
        UnreadMailCountIncreased.AddListener(OnNewMail);
        UnreadReportCountIncreased.AddListener(OnNewReport);
        ShieldChanged.AddListener(OnShieldChanged);
        BuildingStateChanged.AddListener(OnBuildingStateChanged);
        VisitorShipArrived.AddListener(OnVisitorShipArrived);
        IncomingMarchesChanged.AddListener(OnIncomingMarchesChanged);
        MailDeleted.AddListener(OnMailDeleted);
        OpenedDialogChanged.AddListener(OnOpenedDialogChanged);
        OverlayOpened.AddListener(OnOverlayOpened);
        OverlayClosed.AddListener(OnOverlayClosed);
    }

    protected override void OnDestroyed()
    {
        // Removal works with the same method names, because delegates for the same method and
        // object are equal. Without it, a signal that outlives this view would go on calling it.
        UnreadMailCountIncreased.RemoveListener(OnNewMail);
        UnreadReportCountIncreased.RemoveListener(OnNewReport);
        ShieldChanged.RemoveListener(OnShieldChanged);
        BuildingStateChanged.RemoveListener(OnBuildingStateChanged);
        VisitorShipArrived.RemoveListener(OnVisitorShipArrived);
        IncomingMarchesChanged.RemoveListener(OnIncomingMarchesChanged);
        MailDeleted.RemoveListener(OnMailDeleted);
        OpenedDialogChanged.RemoveListener(OnOpenedDialogChanged);
        OverlayOpened.RemoveListener(OnOverlayOpened);
        OverlayClosed.RemoveListener(OnOverlayClosed);
        base.OnDestroyed();
    }

    /// <summary>Returns null if the change has no sound, such as cancelled work.</summary>
    internal static GameSound? SoundOf(CityStateChange change, bool hasOtherLevel) => change switch
    {
        { m_old: Shr.CityBuildingState.CityBuildingState_CONSTRUCTING or Shr.CityBuildingState.CityBuildingState_UPGRADING } =>
            hasOtherLevel ? GameSound.BuildingFinished : null,
        { m_new: Shr.CityBuildingState.CityBuildingState_CONSTRUCTING or Shr.CityBuildingState.CityBuildingState_UPGRADING } => GameSound.BuildingBegun,
        { m_new: Shr.CityBuildingState.CityBuildingState_DESTRUCTING } => GameSound.TearingDown,
        _ => null,
    };

    void OnBuildingStateChanged(int slot, UiBuildingType type, CityStateChange change, bool hasOtherLevel)
    {
        // `SoundOf` tests the old state before the new one, so leaving construction or an upgrade
        // counts as its end, whatever follows. If the level did not change, the result is null and
        // nothing is played.
        if (SoundOf(change, hasOtherLevel) is { } sound) GameSounds.Play(sound);
    }

    /// <summary>Each attack is heard once, although the model also changes with the player's own marches.</summary>
    void OnIncomingMarchesChanged()
    {
        // Limits the comparison to hostile marches aimed directly at the player, since the signal
        // does not say what has changed.
        var attacks = IncomingMarches.GetIncomingReports(directlyTargeted: true)[(int)InternalMarchType.Hostile].Keys;
        // Ended attacks must go before the count is taken. With 1 and 2 known and 2 and 3 current,
        // this leaves 2, so the count rises from 1 to 2 and the sound plays. Comparing the full
        // sets, 2 against 2, would miss the new attack.
        m_knownAttacks.IntersectWith(attacks);
        int known = m_knownAttacks.Count;
        m_knownAttacks.UnionWith(attacks);
        // Several attacks that appear in one change share a single sound. If attacks have only
        // ended, the count stays equal and nothing is heard.
        if (m_knownAttacks.Count > known) GameSounds.Play(GameSound.Attack);
    }

    static void OnNewMail() => GameSounds.Play(GameSound.NewMail);
    static void OnNewReport() => GameSounds.Play(GameSound.NewReport);
    static void OnVisitorShipArrived() => GameSounds.Play(GameSound.ShipArrived);
    static void OnMailDeleted(long id, UiMailType type) => GameSounds.Play(GameSound.MailDeleted);
    static void OnShieldChanged(bool on) => GameSounds.Play(on ? GameSound.ShieldOn : GameSound.ShieldOff);
    /// <summary>
    /// `Invalid` is taken to mean that no dialog is open any more. Changing directly from one
    /// dialog to another therefore plays only the opening sound.
    /// </summary>
    static void OnOpenedDialogChanged(DialogType dialog) => GameSounds.Play(dialog == DialogType.Invalid ? GameSound.Close : GameSound.Open);
    /// <summary>
    /// Overlays have separate signals for opening and closing, so the type needs no check here.
    /// </summary>
    static void OnOverlayOpened(OverlayType overlay, IDialogContext? context) => GameSounds.Play(GameSound.Open);
    static void OnOverlayClosed(OverlayType overlay) => GameSounds.Play(GameSound.Close);
}
