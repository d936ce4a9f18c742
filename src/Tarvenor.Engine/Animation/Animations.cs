namespace Tarvenor.Engine;

/// <summary>Updates all clip players and animators once per frame.</summary>
static class Animations
{
    static readonly List<Component> s_all = [];

    static Animations() => Statics.OnReset(s_all.Clear);

    internal static void Add(Component player) => s_all.Add(player);

    /// <summary>Clears the entry instead of removing it, so that a running iteration is not affected.</summary>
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
