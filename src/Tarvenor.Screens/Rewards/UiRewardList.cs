using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Rewards;

/// <summary>Rewards side by side.</summary>
public sealed class UiRewardList : UiList
{
    [Authored] public GridLayout m_grid;
    [Authored] public int m_mostInALine = 7;
    /// <summary>Seconds by which each one flies longer than the one before.</summary>
    [Authored] public float m_durationIncreasePerEntry = 0.3f;
    /// <summary>True if the rewards fly to their stocks when the window closes, however that happens.</summary>
    [Authored] public bool m_fliesWhenClosed;

    /// <param name="gifts">For the player's alliance. They stand behind the first reward, which is the main one.</param>
    public void SetRewards(IReadOnlyList<Resp.Reward> rewards, IReadOnlyList<Resp.PaymentProductGift>? gifts = null)
    {
        gifts ??= [];
        m_grid.ConstraintCount = Math.Min(rewards.Count + gifts.Count, m_mostInALine);
        BeginRefill();
        foreach (var reward in rewards.Take(1)) ((UiRewardListEntry)AddEntry()).SetReward(reward);
        foreach (var gift in gifts) ((UiRewardListEntry)AddEntry()).SetGift(gift);
        foreach (var reward in rewards.Skip(1)) ((UiRewardListEntry)AddEntry()).SetReward(reward);
        EndRefill();
    }

    public int GetLineCount() => (GetEntryCount() + m_mostInALine - 1) / m_mostInALine;
    public Vector2 GetSize(int lines) =>
        new(m_grid.ConstraintCount * m_grid.Cell.X, m_grid.Padding.Top + lines * m_grid.Cell.Y + Math.Max(0, lines - 1) * m_grid.Spacing.Y);

    public void AnimatedToInventory()
    {
        GameSounds.Play(GameSound.Reward);
        for (int i = 0; i < GetEntryCount(); i++) ((UiRewardListEntry)GetEntry(i)!).AnimateToInventory(i * m_durationIncreasePerEntry);
    }

    protected override void RemoveListeners()
    {
        if (m_fliesWhenClosed && SceneObject.ActiveInHierarchy) AnimatedToInventory();
        base.RemoveListeners();
    }
}
