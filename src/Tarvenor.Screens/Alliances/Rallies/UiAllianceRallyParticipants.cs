using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>The participants of a rally, as a line of portraits and free places.</summary>
public sealed class UiAllianceRallyParticipants : Component
{
    /// <summary>What the player can do about the free places.</summary>
    public enum UiJoinState
    {
        Joinable = 0,
        AlreadyJoined = 1,
        NotJoinable = 2,
    }

    readonly List<FacePart> m_players = [];
    readonly List<UiEmptyParticipantSlot> m_emptySlots = [];
    int m_playerCount;

    /// <summary>The templates, which are also used as the first portrait and the first free place.</summary>
    [Authored] public FacePart m_entry;
    [Authored] public UiEmptyParticipantSlot m_emptyEntryPrefab;

    public UiJoinState JoinState
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            foreach (var slot in m_emptySlots) slot.Initialize(value);
        }
    }

    /// <summary>Players beyond the number of places are not shown.</summary>
    public void Initialize(int slotCount, int playerCount, UiJoinState joinState)
    {
        m_playerCount = Math.Min(playerCount, slotCount);
        Show(m_players, m_entry, m_playerCount, before: 0);
        Show(m_emptySlots, m_emptyEntryPrefab, slotCount - m_playerCount, m_players.Count);
        foreach (var slot in m_emptySlots) slot.Initialize(joinState);
        JoinState = joinState;
    }

    public bool SetPlayerIcon(int idx, int avatarId, bool isLocalPlayer)
    {
        if (idx < 0 || idx >= m_playerCount) return false;
        m_players[idx].Show($"avatar_{avatarId}", Theme.Of(isLocalPlayer ? Relation.Own : Relation.Ally));
        return true;
    }

    /// <summary>A cloned card may already have portraits, so they are looked up.</summary>
    protected override void OnWake()
    {
        base.OnWake();
        for (int i = Transform.ChildCount - 1; i >= 0; i--)
        {
            var child = Transform.Child(i).SceneObject;
            if (child != m_entry.SceneObject && child != m_emptyEntryPrefab.SceneObject) Life.Destroy(child);
        }
    }

    void Show<T>(List<T> shown, T template, int count, int before) where T : Component
    {
        if (shown.Count == 0) shown.Add(template);
        while (shown.Count < count) shown.Add(Life.Clone(template, Transform));
        for (int i = 0; i < shown.Count; i++)
        {
            shown[i].SceneObject.SetActive(i < count);
            shown[i].Transform.SiblingIndex = before + i;
        }
    }
}
