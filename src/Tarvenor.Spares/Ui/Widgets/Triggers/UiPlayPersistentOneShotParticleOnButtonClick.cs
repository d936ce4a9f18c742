namespace Tarvenor.Ui.Widgets.Triggers;

/// <summary>Plays a detached copy of the particle system, so that the effect goes on when the click closes the button's dialog.</summary>
public sealed class UiPlayPersistentOneShotParticleOnButtonClick : UiPlayParticleOnButtonClick
{
    UiOneShotParticleRunner? m_particleRunner;

    public override void HandleButtonClick()
    {
        var runner = m_particleRunner.OrNone() ?? (m_particleRunner = CreateRunner());
        runner.Transform.Position = m_particleSystem.Transform.Position;
        runner.Play();
    }

    protected override void OnDestroyed() => m_particleRunner.OrNone()?.MarkForDestruction();

    /// <summary>The copy stays on the outermost canvas: particles outside all canvases are drawn behind the interface.</summary>
    UiOneShotParticleRunner CreateRunner()
    {
        var copy = Life.Clone(m_particleSystem.SceneObject, m_particleSystem.GetInParents<Canvas>(inactive: true)?.Outermost.Transform);
        var runner = copy.Add<UiOneShotParticleRunner>();
        runner.ParticleSystem = copy.Get<ParticleSystem>()!;
        return runner;
    }
}
