namespace Tarvenor.Ui.Widgets.VertexData;

/// The extra vertex data that a material of the shader "Ui/Fx" can ask for. Each name is a keyword of the shader;
/// with a leading "_" it is the float property that switches the feature on.
public enum ShaderKeywords
{
    /// UV1 is the vertex's place within the graphic, from 0 to 1.
    USE_NORMALIZEDUV = 0,
    /// The tangent is a second colour.
    USE_VERTEXCOLOR2 = 1,
    /// The normal's x differs between graphics; with `USE_CENTERPOS` it is the normal's z.
    USE_UNIQUEOFFSET = 2,
    /// The normal's x and y are the vertex's position in the graphic's own space.
    USE_CENTERPOS = 3,
    /// The tangent is the sprite's centre in its atlas, then the radius and hardness of a mask. Excludes `USE_VERTEXCOLOR2`.
    USE_ATLASCENTERUV = 4,
    /// The vertex colours come from the mesh instead of the graphic.
    USE_IMPORTEDMESHCOLOR = 5,
    Count = 6,
}
