namespace Tarvenor.Ui.Widgets.Animations;

/// <summary>Animations that start together. The step lasts as long as the longest that does not overlap.</summary>
public sealed class AnimationStep
{
    public readonly List<UiAnimationConfig> m_animations = [];
    /// <summary>Seconds.</summary>
    public float m_duration;

    /// <summary>Builds the steps from the configurations on an object, in their order.</summary>
    public static List<AnimationStep> Collect(SceneObject holder)
    {
        var configs = new List<UiAnimationConfig>();
        holder.GetAll(configs);
        var steps = new List<AnimationStep>();
        var pending = new AnimationStep();
        foreach (var config in configs)
        {
            if (!config.IsActiveAndEnabled) continue;
            if (!config.m_isStep)
            {
                pending.m_animations.Add(config);
                if (!config.m_overlapInSequence) pending.m_duration = Math.Max(pending.m_duration, config.m_duration);
                continue;
            }
            Close();
            if (config.m_duration <= 0) continue;
            pending.m_duration = config.m_duration;
            pending.m_animations.Add(config);
            Close();
        }
        Close();
        return steps;

        void Close()
        {
            if (pending.m_animations.Count > 0) steps.Add(pending);
            pending = new();
        }
    }
}
