namespace Tarvenor.Engine;

/// <summary>Builds a template object, which is cloned for each use. The template itself never wakes.</summary>
public interface ITemplateBuilder
{
    SceneObject Build(TemplateBuild b);
}
