namespace Playhouse.Engine.Graphics;

/// <summary>
/// The rounder form of a mesh that has come near. Its corners have left memory by then: the card hands them back some pictures later, so that nobody
/// waits for it, and the work is done beside the main thread.
/// </summary>
/// <param name="pixel">How large a pixel is there where the mesh is now, in its own units.</param>
/// <param name="before">What was made when it was farther away, shown until this one is ready.</param>
sealed class NearForm(GpuMesh mesh, MeshPart[] parts, float pixel, NearForm? before)
{
    /// <summary>Corners are seen on a thing with this radius, in pixels.</summary>
    public const float Size = 80;

    /// <summary>Height of the flattest bow that is seen, in pixels.</summary>
    const float LeastBow = 1;

    /// <summary>Made anew when it is so many times nearer.</summary>
    const float MuchNearer = 1.5f;

    /// <summary>Pictures after which the card has surely done what was asked.</summary>
    const int Patience = 4;

    Mesh? shown = before?.shown;
    Task<Mesh?>? work;
    long readyAt;
    bool isDone;

    public bool IsTooCoarse(float pixelNow) => isDone && pixelNow * MuchNearer < pixel;

    /// <summary>Null while there is nothing rounder than the mesh itself.</summary>
    public Mesh? Find(Gpu gpu)
    {
        if (isDone) return shown;
        var atOnce = Run.Current.Time.IsByHand; // or pictures of the same moment would differ
        work ??= Begin(gpu, atOnce);
        if (work != null && (atOnce || work.IsCompleted)) (shown, work, isDone) = (work.Result ?? shown, null, true);
        return shown;
    }

    Task<Mesh?>? Begin(Gpu gpu, bool atOnce)
    {
        var rounding = gpu.Rounding;
        if (!atOnce && (gpu.Pictures < readyAt || !rounding.HasTurn(gpu.Pictures))) return null;
        if (readyAt == 0)
        {
            mesh.BeginReading();
            readyAt = gpu.Pictures + Patience;
            if (!atOnce) return null;
        }
        var (vertices, triangles) = mesh.EndReading<MeshVertex>();
        var begun = Task.Run(() => rounding.Find(vertices, triangles, parts, LeastBow * pixel));
        rounding.Work = begun;
        return begun;
    }
}
