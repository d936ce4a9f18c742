namespace Tarvenor.Ui.Widgets.VertexData;

/// <summary>The extra vertex data that a material of the shader "Ui/Fx" can ask for. Each name is a keyword of the shader;
/// with a leading "_" it is the float property that switches the feature on.</summary>
public enum ShaderKeywords
{
    /// <summary>UV1 is the vertex's place within the graphic, from 0 to 1.</summary>
    USE_NORMALIZEDUV = 0,
    /// <summary>The tangent is a second colour.</summary>
    USE_VERTEXCOLOR2 = 1,
    /// <summary>The normal's x differs between graphics; with `USE_CENTERPOS` it is the normal's z.</summary>
    USE_UNIQUEOFFSET = 2,
    /// <summary>The normal's x and y are the vertex's position in the graphic's own space.</summary>
    USE_CENTERPOS = 3,
    /// <summary>The tangent is the sprite's centre in its atlas, then the radius and hardness of a mask. Excludes `USE_VERTEXCOLOR2`.</summary>
    USE_ATLASCENTERUV = 4,
    /// <summary>The vertex colours come from the mesh instead of the graphic.</summary>
    USE_IMPORTEDMESHCOLOR = 5,
    Count = 6,
}
