/*
 * Describes one controller state; without a clip it counts as ended.
 */
namespace Tarvenor.Engine;

sealed record AnimatorState(int Id, AnimationClip? Clip, float Speed, Func<StateBehaviour>[] Behaviours);
