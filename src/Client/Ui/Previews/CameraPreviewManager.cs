namespace Client;

/// <summary>Shows models between the windows and their backdrops. Its camera works only while there is something to see.</summary>
public sealed class CameraPreviewManager : SingletonMono<CameraPreviewManager>
{
    private SceneCamera? previewCamera;
    private InstantiateTask<SceneObject>? loading;
    private int users;

    /// <summary>Once at the start of the program.</summary>
    public void Init()
    {
        if (AssetLoader.Instance.InstantiateSync("rig/preview", Transform) is not { } rig) return;
        previewCamera = rig.GetAll<SceneCamera>()[0];
        RefreshCameras();
    }

    public void RefreshCameras()
    {
        var isUsed = users > 0;
        CameraManager.Instance.SetPostProcessing(!isUsed);
        previewCamera.SetActive(isUsed);
        WindowManager.UIBackCamera.SetActive(isUsed);
    }

    /// <param name="unitId">Its row.</param>
    /// <param name="player">Whose skin a hero wears.</param>
    /// <param name="position">In the world of the interface.</param>
    /// <param name="rotation">Models look along their own z.</param>
    /// <param name="scale">How many units a metre has.</param>
    public SceneUnit? SpawnPreviewUnit(int unitId, PlayerData? player, Vector3 position, Quaternion rotation, Vector3 scale)
    {
        var unit = SceneUnitPoolManager.Instance.SpawnPreviewEntity(RandomUtil.NewUniqueId(), unitId, position, rotation, scale, player);
        if (unit is not null) Use(1);
        return unit;
    }

    public void DespawnPreviewUnit(int serverIdent)
    {
        Use(-1);
        SceneUnitPoolManager.Instance.Despawn(serverIdent);
    }

    /// <summary>An object that holds the model of an address as soon as that is there. A later wish takes the place of one that still loads.</summary>
    public SceneObject SpawnPreviewObject(string address, Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Use(1);
        loading?.Cancel();
        var holder = new SceneObject(address, previewCamera?.Transform ?? Transform);
        holder.Transform.SetPose(position, rotation);
        holder.Transform.LocalScale = scale;
        loading = AssetLoader.Instance.LoadAssetAsync<SceneObject>(address, model =>
        {
            if (model is null) return;
            UIExtensions.InstantiateLocal(model, holder);
            holder.SetLayerBelow(Layers.Preview);
        });
        return holder;
    }

    public void DestroyPreviewObject(SceneObject holder)
    {
        Use(-1);
        loading?.Cancel();
        holder.Destroy();
    }

    /// <summary>Puts a model where an element of the interface stands.</summary>
    public static void PlaceAtPreviewDepth(Transform one, Vector3 position) => one.Position = position;

    private void Use(int change)
    {
        users += change;
        RefreshCameras();
    }
}
