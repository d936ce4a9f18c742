namespace Tarvenor.Engine;

/// Moves all players of clips once a frame.
static class Animations
{
    static readonly List<Component> s_all = [];

    static Animations() => Statics.OnReset(s_all.Clear);

    internal static void Add(Component player) => s_all.Add(player);

    /// The place stays, so that a walk goes on undisturbed.
    internal static void Remove(Component player)
    {
        int at = s_all.IndexOf(player);
        if (at >= 0) s_all[at] = null!;
    }

    internal static void Advance()
    {
        for (int i = 0, count = s_all.Count; i < count; i++)
        {
            if (s_all[i] is Animator animator) animator.Advance();
            else if (s_all[i] is ClipPlayer player) player.Advance();
        }
        s_all.RemoveAll(static p => p == null);
    }
}
