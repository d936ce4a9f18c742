/*
 * Decides when an alliance text is redrawn and which events it listens to, and leaves the text
 * itself to OnUpdateContent in the derived class. Setting AllianceId leads through NotifyDirty,
 * which first adapts the event mask and then requests the update. UpdateContent passes the request
 * on only if there is an alliance or the datum needs none.
 */
using Tarvenor.Ui.Data.Alliances;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Base class for texts that show one datum of an alliance or of its member. While there is no alliance, most of them show nothing.</summary>
public abstract class UiAllianceValueBase : UiTextValue
{
    public enum DataType
    {
        Invalid = -1,
        Name = 0,
        MemberCount = 1,
        Tag = 2,
        Power = 3,
        MemberRole = 4,
        LeaderName = 5,
        Rank = 6,
        Description = 7,
        MaxMemberCount = 8,
        MaxRallyParticipants = 9,
        VipLevel = 10,
        MembersOfMaxMembers = 11,
    }

    /// <summary>General limits, which need no alliance.</summary>
    static readonly HashSet<DataType> s_allianceIdIndependent = [DataType.MaxMemberCount, DataType.MaxRallyParticipants];

    int m_allianceId = -1;

    [Authored] public DataType m_dataType;

    /// <summary>-1 for none.</summary>
    public int AllianceId
    {
        get => m_allianceId;
        set
        {
            // There is no comparison with the old id, so assigning the same one again also
            // requests an update.
            m_allianceId = value;
            NotifyDirty();
        }
    }

    public override void NotifyDirty(bool delayedUpdate = true)
    {
        // The mask depends on the id and the data type, so it is worked out again before each
        // requested update.
        UpdateMask();
        base.NotifyDirty(delayedUpdate);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_allianceId >= 0 || s_allianceIdIndependent.Contains(m_dataType)) OnUpdateContent(Data.AllianceDataProvider);
    }

    protected abstract void OnUpdateContent(IAllianceDataProvider provider);

    protected override void OnWake()
    {
        base.OnWake();
        UpdateMask();
    }

    /// <summary>
    /// A description listens for detail data even without an alliance. A general limit without an
    /// alliance is drawn on request but listens to nothing, since its value then comes from the
    /// startup data.
    /// </summary>
    void UpdateMask() => UpdateEventType(
        m_dataType == DataType.Description ? UiLogicEventType.AllianceDetailData
        : m_dataType == DataType.Invalid || m_allianceId == -1 ? UiLogicEventType.None
        : UiLogicEventType.AllianceData);
}
