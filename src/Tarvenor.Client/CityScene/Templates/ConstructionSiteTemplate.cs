/*
 * Assembles the scaffold, the yard and a haze of dust, and gives the Scaffold component the
 * animator and the dust object to control.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.CityScene.Environment;

namespace Tarvenor.CityScene.Templates;

/// <summary>A scaffold that grows out of the ground around the building, and a crane beside it.</summary>
[Template("Assets/Content/City/ConstructionSite")]
sealed class ConstructionSiteTemplate : ITemplateBuilder
{
    const float Seconds = 1.6f;

    public SceneObject Build(TemplateBuild b)
    {
        var site = b.Object("Construction site");
        b.Model("Scaffold", "city/scaffold", site);
        b.Model("Yard", "city/yard", site);
        // The track finds its target by the child's name "Scaffold", so both strings have to
        // change together. Only the height is scaled, from 0.02 to 1; the yard keeps its size.
        var clip = new AnimationClip("Scaffold_buildupClip", Seconds).Track<Transform>("Scaffold",
            Curve.EaseInOut(0, 0.02f, Seconds, 1), static (t, height) => t.LocalScale = new(1, height, 1));
        var animator = site.Add<Animator>(a => a.Controller = new AnimatorController("scaffold").Add("Scaffold_buildupClip", clip));
        var dust = site.Haze(new(0, 0.6f, 0), radius: 9);
        site.Add<Scaffold>(s =>
        {
            s.m_scaffoldAnimator = animator;
            s.m_particles = dust.SceneObject;
        });
        return site;
    }
}
