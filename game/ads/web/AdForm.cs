using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>The forms with which pictures, lists and links are asked for.</summary>
static class AdForm
{
    static readonly string[] premiumWords = ["IOS Premium", "WP Premium", "Android Premium"];

    /// <param name="marked">An object whose name tells whether this is a premium edition.</param>
    public static Form Plain(SceneObject? marked = null)
    {
        var form = Form.OfApp();
        if (marked != null && premiumWords.Any(marked.Name.Contains)) form.Add("spottype", "p");
        form.Add("pl", "y");
        return form;
    }

    public static Form ForList(SceneObject? marked = null) => Plain(marked).With("version", "2");

    public static Form With(this Form form, string field, string value) => [.. form, new(field, value)];
}
