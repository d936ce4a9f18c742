using System.Collections;

namespace Tarvenor.CityScene.Gfx;

/// <summary>Dissolves a sacrificed guardian, while particles are spawned on its surface.</summary>
public sealed class SacrificeGuardianFX : Component
{
    static readonly int s_dissolve = Shader.Id("_Dissolve");

    Mesh? m_mesh;
    Particle[] m_particleArray = [];
    bool m_hasSpawned;

    [Authored] public SkinnedRenderer m_skinnedMesh;
    [Authored] public ParticleSystem m_particleSystemComp;
    /// <summary>True to keep the particles on the moving figure; false to spawn them once.</summary>
    [Authored] public bool m_updatePosition = true;
    /// <summary>Seconds.</summary>
    [Authored] public float m_fadeOutTime = 2;
    /// <summary>Their quotient is the number of particles.</summary>
    [Authored] public int m_particlesPerSpawn = 600, m_spawnCount = 5;

    /// <summary>The caller advances the routine once per frame until it ends.</summary>
    public IEnumerator Burn()
    {
        m_mesh ??= new();
        m_particleArray = new Particle[m_particlesPerSpawn / m_spawnCount];
        m_hasSpawned = false;
        var material = m_skinnedMesh.Material!;
        for (float elapsed = 0; elapsed < m_fadeOutTime; elapsed += Time.Delta)
        {
            material.Set(s_dissolve, elapsed / m_fadeOutTime);
            if (m_updatePosition || !m_hasSpawned) Spawn(m_mesh);
            yield return null;
        }
        material.Set(s_dissolve, 1);
    }

    protected override void OnDestroyed()
    {
        if (m_mesh != null) Life.Destroy(m_mesh);
    }

    void Spawn(Mesh pose)
    {
        m_hasSpawned = true;
        m_skinnedMesh.Bake(pose);
        if (pose.VertexCount == 0) return;
        m_particleSystemComp.Max = m_particleArray.Length;
        m_particleSystemComp.Emit(m_particleArray.Length);
        int count = m_particleSystemComp.Read(m_particleArray), step = Math.Max(1, pose.VertexCount / m_particleArray.Length);
        for (int i = 0; i < count; i++) m_particleArray[i].Position = m_skinnedMesh.Transform.ToWorld(pose.Vertices[i * step % pose.VertexCount]);
        m_particleSystemComp.Write(m_particleArray, count);
    }
}
