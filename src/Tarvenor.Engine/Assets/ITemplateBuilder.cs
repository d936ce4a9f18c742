namespace Tarvenor.Engine;

/// Makes an object that is cloned wherever it is wanted. It is built once and never wakes itself.
public interface ITemplateBuilder
{
    SceneObject Build(TemplateBuild b);
}
