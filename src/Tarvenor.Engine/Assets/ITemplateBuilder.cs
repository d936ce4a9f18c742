namespace Tarvenor.Engine;

/// Builds a template object, which is cloned for each use. The template itself never wakes.
public interface ITemplateBuilder
{
    SceneObject Build(TemplateBuild b);
}
