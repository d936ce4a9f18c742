namespace Tarvenor.WorldMap.Entities;

/// <summary>Plays the states that all figures on the map have.</summary>
static class WmAnimationStateExtensions
{
    /// <summary>Beyond these factors a gait looks wrong, and sliding feet are the lesser evil.</summary>
    const float SLOWEST = 0.4f, FASTEST = 2.5f;

    static readonly int[] s_animationStates = [.. Enum.GetNames<WmAnimationState>().Select(Animator.Hash)];
    static readonly int s_animationState = Animator.Hash(WmMonster.ANIMATION_STATE);

    /// <summary>A clip starts at a random moment, so that figures do not move in step.</summary>
    public static void Show(this Animator animator, WmAnimationState state)
    {
        animator.Play(s_animationStates[(int)state], 0, Rng.Shared.Next());
        animator.SetInt(s_animationState, (int)state);
    }

    /// <summary>Lets the walking clip play so fast that the feet do not slide.</summary>
    /// <param name="groundSpeed">How fast the figure moves, in tiles a second.</param>
    /// <param name="walkSpeed">How fast the clip moves it by itself, or 0 if it has no feet on the ground.</param>
    public static void FollowGround(this Animator animator, float groundSpeed, float walkSpeed) =>
        animator.Speed = groundSpeed > 0 && walkSpeed > 0 ? Math.Clamp(groundSpeed / walkSpeed, SLOWEST, FASTEST) : 1;
}
