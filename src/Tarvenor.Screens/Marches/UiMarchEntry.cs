/*
 * Shows one march and keeps it current. Initialize lets MarchKinds choose the
 * IUiMarchSpecialization for an id and marks the view dirty; UpdateContent chooses anew at each
 * refresh and either reports the march as gone or writes the widgets through Show. The
 * specialization supplies what is shown, so the same row serves own, incoming and strangers'
 * marches. Between refreshes OnFrame moves only the bar. Initialize may be called again to give
 * the row another march.
 */
using Tarvenor.Core;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Places;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>One march, whoever it belongs to: in a list, above its details, and on the card that follows it over the map.</summary>
public sealed class UiMarchEntry : UiListEntry
{
    [Inject] public MarchLoadRequests Requests { get; set; }
    [Inject] public RallyShowDetailScreenSignal RallyShowDetailScreenSignal { get; set; }

    [Authored] public Image m_marchIcon;
    [Authored] public Text m_headline, m_troops, m_destination;
    [Authored] public SceneObject m_troopsContainer, m_underAttackText;
    [Authored] public UiMapLocationLink m_destinationMapLocationLink;
    [Authored] public UiIcon m_resourceIcon;
    [Authored] public BarPart m_progressBar;
    /// <summary>Leads from the map to the list of marches, or to the march's rally.</summary>
    [Authored] public UiButton? m_infoButton;

    /// <summary>
    /// Null if MarchKinds finds nothing for the id. The properties that read it then fall back to 0
    /// or to invalid coordinates.
    /// </summary>
    IUiMarchSpecialization? m_specialization;
    Action? m_gone;
    bool m_leavesWhenChanged;
    (WmMarchType?, UiMarchStatus) m_initialPhase;

    public long MarchId { get; private set; }
    public long RallyId => m_specialization?.RallyId ?? 0;
    public long GoToMarchId => m_specialization?.GoToMarchId ?? 0;
    public IUiMarchSpecialization? Specialization => m_specialization;

    /// <param name="gone">Called when the march does not exist any more.</param>
    /// <param name="leavesWhenChanged">Whether a march that turns back, say, counts as gone.</param>
    public void Initialize(long marchId, Action? gone = null, bool leavesWhenChanged = false)
    {
        (MarchId, m_gone, m_leavesWhenChanged) = (marchId, gone, leavesWhenChanged);
        // Chosen at once and not only at the next refresh, because UiMarchInfo reads RallyId right
        // after this call.
        m_specialization = MarchKinds.Choose(marchId, Requests);
        // Phase reads m_specialization, so it must be taken after the choice. Taken before, it
        // would hold the type of the row's previous march, and the new one could count as changed
        // at its first refresh.
        m_initialPhase = Phase;
        NotifyDirty();
    }

    public IntVector2 GetMarchCoords() => m_specialization?.GetMarchCoords() ?? IntVector2.s_invalid;

    /// <summary>A march becomes another kind of march when it turns back, and a rally sets out with the passing of time alone.</summary>
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_specialization = MarchKinds.Choose(MarchId, Requests);
        // A missing march counts as gone for every caller, a changed phase only for those who
        // asked for it. If a march turns back and its type changes, the card on the map gets the
        // callback, while a row in the list just shows the new kind. When the march is gone, the
        // widgets keep their last content.
        if (m_specialization == null || m_leavesWhenChanged && Phase != m_initialPhase) m_gone?.Invoke();
        else Show(m_specialization);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The update each second lets the remaining time count down and notices a rally that sets
        // out without any new data.
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.ExtendedMarchData | UiLogicEventType.IncomingReportsData
            | UiLogicEventType.RallyData);
        m_infoButton?.SetClickCallback(OnInfo);
    }

    protected override void OnFrame()
    {
        // ShowProgress hides the bar when there is no progress, so the specialization is not asked
        // for a value then.
        if (m_specialization != null && m_progressBar.SceneObject.ActiveSelf) m_progressBar.Value = m_specialization.GetDurationProgress();
    }

    (WmMarchType?, UiMarchStatus) Phase => (m_specialization?.WmMarchType, Data.AffairMarchDataProvider.GetMarchStatus(MarchId));

    static Color ColorOf(UiMarchesColorStyle style) => style switch
    {
        UiMarchesColorStyle.Orange => Theme.Warning,
        UiMarchesColorStyle.Green => Theme.Of(Relation.Ally),
        _ => Theme.Of(Relation.Own),
    };

    void Show(IUiMarchSpecialization march)
    {
        m_headline.Value = march.Headline;
        // Null means that troops do not apply and hides the field. An amount that is merely
        // unknown arrives as a text and stays visible.
        m_troopsContainer.SetActive(march.Troops != null);
        m_troops.Value = march.Troops ?? "";
        m_destination.Value = UiTextTools.Label(UiMarchesHelper.Localize(march.DestinationLabel), march.DestinationName);
        // A missing tile may come as null or as s_invalid, and both hide the link.
        m_destinationMapLocationLink.SceneObject.SetActive(march.DestinationCoordinates is { } tile && tile != IntVector2.s_invalid);
        m_destinationMapLocationLink.SetCoordinates(march.DestinationCoordinates ?? IntVector2.s_invalid);
        // SetResourceIcon draws the icon and also returns whether there is one to show.
        m_resourceIcon.SceneObject.SetActive(march.SetResourceIcon(m_resourceIcon));
        m_progressBar.Color = ColorOf(march.Style);
        MarchIcons.Show(m_marchIcon, march);
        // The words appear only for the Occupier type. Other marches that need attention get just
        // the mark on the row.
        m_underAttackText.SetActive(march is { IsAttentionNeeded: true, WmMarchType: WmMarchType.Occupier });
        if (Get<RowPart>() is { } row) row.Mark = march.IsAttentionNeeded ? Theme.Negative : null;
        ShowProgress(march.GetProgress());
    }

    void ShowProgress(MarchProgress? progress)
    {
        m_progressBar.SceneObject.SetActive(progress != null);
        if (progress is not { } shown) return;
        string words = UiMarchesHelper.Localize(shown.Label);
        // The label comes first, then load and time if they are known. Load (300, 1200) with
        // Seconds null gives the label and both amounts, but no time.
        if (shown.Load is { } load)
            words = $"{words}  {UiTextTools.FormatXofY(UiTextTools.FormatResourceValue(load.Current), UiTextTools.FormatResourceValue(load.Target))}";
        if (shown.Seconds is { } seconds) words = $"{words}  {UiTextTools.FormatRemainingTime(seconds, twoParts: true)}";
        m_progressBar.Caption!.Value = words;
    }

    bool OnInfo(UiButton button)
    {
        if (RallyId > 0)
        {
            RallyShowDetailScreenSignal.Dispatch(RallyId);
            return true;
        }
        // UiMarchList looks for the awaited march here when it refreshes, so the id must be set
        // before the dialog opens.
        SelectionModel.MarchesMarchId = MarchId;
        DialogType.Marches.OpenDialog(closeOthers: true);
        return true;
    }
}
